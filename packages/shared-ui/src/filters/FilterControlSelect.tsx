import { useKeptFocus, useSelectQueryBase, type PaginatedResponse, type SelectOption } from '@habitra/hooks'
import { Search } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react'
import { FlatList, Platform, View } from 'react-native'
import { FlatListFooterLoader, ListFailure, useSoughtRow } from '../FlatList'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { FilterControlListItem, type FilterListItemState } from './FilterControlListItem'
import { FilterTextInput } from './FilterTextInput'
import { PickedOptions } from './PickedOptions'
import { getNextEnabledOptionIndex, getPreviousEnabledOptionIndex, isOptionDisabled } from './selectOptions'
import { useFilterTexts } from './strings'
import type { FilterControlProps, SelectFilterDef } from './types'

interface KeyPress {
  nativeEvent: { key: string; metaKey?: boolean }
  preventDefault: () => void
}

/** Options to pick, read page after page. What is picked stands above them. */
export function FilterControlSelect({
  value = [],
  onChange,
  filterDef,
}: FilterControlProps<SelectOption[], SelectFilterDef>) {
  const { spacing } = useTheme()
  const { label, multiple = false, searchable = false, getItemProps, renderItem, onItemPress } = filterDef
  const [focusedIndex, setFocusedIndex] = useState(-1)
  const { searchValue, search, ...reading } = useOptions(filterDef)
  const { area, notePress } = useKeptFocus()
  const listID = useId()
  const list = useRef<FlatList<SelectOption>>(null)

  const isPicked = (option: SelectOption) => value.some((picked) => picked.value === option.value)
  const shown = reading.options.filter((option) => !isPicked(option))
  const soughtRow = useSoughtRow(list, shown.length)
  useReadOn(shown.length === 0, reading)

  const marked = shown[focusedIndex]
  const focused = marked && !isOptionDisabled(marked, getItemProps) ? marked : undefined
  const getRowID = (option: SelectOption) => `${listID}-${encodeURIComponent(String(option.value))}`

  const pick = (option: SelectOption) => onChange(multiple ? [...value, option] : [option])

  const handleKey = (event: KeyPress) => {
    const { key, metaKey } = event.nativeEvent
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      event.preventDefault() // The caret would jump, or the page scroll.
      const findIndex = key === 'ArrowDown' ? getNextEnabledOptionIndex : getPreviousEnabledOptionIndex
      const index = findIndex(shown, focusedIndex, getItemProps)
      if (index < 0) return
      setFocusedIndex(index)
      list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false })
    }
    if (key === 'Enter' && focused) {
      event.preventDefault()
      // Who has something else to do with the key gets the choice with the meta key only.
      if (!onItemPress || metaKey) pick(focused)
      onItemPress?.(focused)
    }
  }

  const drawRow = (option: SelectOption) => {
    const state: FilterListItemState = {
      ...getItemProps?.(option),
      id: getRowID(option),
      role: 'option',
      // The arrow keys lead to it.
      tabIndex: Platform.OS === 'web' ? -1 : undefined,
      selected: false,
      focused: option === focused,
      disabled: isOptionDisabled(option, getItemProps),
      onPress: () => {
        pick(option)
        onItemPress?.(option)
      },
    }
    return renderItem ? (
      <>{renderItem(option, state)}</>
    ) : (
      <FilterControlListItem {...state}>{option.label}</FilterControlListItem>
    )
  }

  // The toolkit's types know nothing of this role.
  const listBox: object | false = shown.length > 0 && {
    role: 'listbox',
    'aria-multiselectable': multiple,
    'aria-activedescendant': focused && getRowID(focused),
  }
  // Also while the options are on their way: the keyboard would begin at what closes the menu.
  const keys: object | false = Platform.OS === 'web' && { role: 'group', tabIndex: 0, onKeyDown: handleKey, ...listBox }

  return (
    <View ref={area} style={{ flexShrink: 1, maxHeight: 400 }}>
      {searchable && (
        <SearchField
          filterDef={filterDef}
          value={searchValue}
          onChangeText={(text) => {
            setFocusedIndex(-1)
            search(text)
          }}
          onKeyPress={handleKey}
          ariaControls={listID}
          ariaActiveDescendant={focused && getRowID(focused)}
        />
      )}
      {value.length > 0 && (
        <PickedOptions
          value={value}
          filterDef={filterDef}
          onChange={(left) => {
            notePress()
            onChange(left)
          }}
        />
      )}
      <FlatList
        ref={list}
        id={listID}
        accessible={false}
        aria-label={label}
        {...keys}
        data={shown}
        extraData={focused}
        keyExtractor={({ value: key }) => String(key)}
        renderItem={({ item }) => drawRow(item)}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={<EmptyList {...reading} />}
        ListFooterComponent={shown.length > 0 ? <ListFoot {...reading} /> : null}
        onEndReached={reading.onRetry ? undefined : reading.readOn}
        {...soughtRow}
        // With the keyboard up, the first tap chooses.
        keyboardShouldPersistTaps="handled"
        style={[{ flexGrow: 0 }, getListSize(searchable, value.length)]}
        contentContainerStyle={{ padding: spacing.xxs }}
      />
    </View>
  )
}

/** Below a search the list stays as high as it is, whatever is found. */
function getListSize(searchable: boolean, picked: number) {
  if (!searchable) return { minHeight: 60, maxHeight: 320 }
  return picked > 2 ? { height: 260 } : { height: 340 }
}

function Gap() {
  const { spacing } = useTheme()
  return <View style={{ height: spacing.xxs }} />
}

/** The options that a search finds, as far as they have been read. */
function useOptions({ id, getItems, initialSearchValue = '' }: SelectFilterDef) {
  const [searchValue, setSearchValue] = useState(initialSearchValue)
  const { query, options, totalRecords, totalPages, flatListProps, onRetry, onTextInputChange } = useSelectQueryBase(
    (text) => ['te-filter', 'select', id, { searchValue: text }] as const,
    async ({ queryKey: [, , , request], pageParam: page = 1 }): Promise<PaginatedResponse<SelectOption>> => {
      const items = await getItems({ page, ...request })
      return Array.isArray(items) ? { records: items, total_pages: 1, total_records: items.length } : items
    },
    undefined,
    { initialValue: initialSearchValue },
  )
  return {
    searchValue,
    search: (text: string) => {
      setSearchValue(text)
      onTextInputChange(text)
    },
    options,
    totalRecords,
    totalPages,
    isPending: query.isPending,
    hasNextPage: query.hasNextPage,
    readOn: flatListProps.onEndReached,
    onRetry,
  }
}

type Reading = Omit<ReturnType<typeof useOptions>, 'search' | 'searchValue'>

/** A list whose rows are all picked can't be scrolled to its end. */
function useReadOn(isEmpty: boolean, { options, hasNextPage, onRetry, readOn }: Reading) {
  const isDue = isEmpty && hasNextPage && !onRetry
  const read = useEffectEvent(readOn)
  useEffect(() => {
    if (isDue) read()
  }, [isDue, options.length])
}

interface SearchFieldProps {
  filterDef: SelectFilterDef
  value: string
  onChangeText: (text: string) => void
  onKeyPress: (event: KeyPress) => void
  ariaControls: string
  ariaActiveDescendant?: string
}

function SearchField({ filterDef: { searchInputProps }, onKeyPress, ...props }: SearchFieldProps) {
  const { colors } = useTheme()
  const { search } = useFilterTexts()
  return (
    <FilterTextInput
      label={search}
      onClearInput={() => props.onChangeText('')}
      StartAdornment={<Search size={20} color={colors.filterControlInputAdornment} />}
      {...props}
      {...searchInputProps}
      textInputProps={{
        autoFocus: true,
        autoComplete: 'off',
        autoCorrect: false,
        onKeyPress,
        ...searchInputProps?.textInputProps,
      }}
    />
  )
}

function EmptyList({ options, isPending, hasNextPage, onRetry }: Reading) {
  const { spacing } = useTheme()
  const texts = useFilterTexts()
  if (onRetry) return <ListFailure text={texts.failed} onRetry={onRetry} />
  const reason = options.length > 0 ? texts.allSelected : texts.nothingFound
  return (
    <Typography {...plainText} role="status" variation="semibold.title.six" style={{ padding: spacing.sm }}>
      {isPending || hasNextPage ? texts.loading : reason}
    </Typography>
  )
}

/** Below the options: more are on their way, or could not be read. */
function ListFoot({ options, totalRecords, totalPages, onRetry }: Reading) {
  const { failed, loadingMore } = useFilterTexts()
  if (onRetry) return <ListFailure text={failed} onRetry={onRetry} />
  return (
    <FlatListFooterLoader
      recordsLoaded={options.length >= totalRecords}
      totalRecords={totalRecords}
      totalPages={totalPages}
      persistEndOfResults={false}
      fetchMoreText={loadingMore}
      style={{ paddingVertical: 16 }}
    />
  )
}
