import { useWindowDimensionsQuery } from '@habitra/hooks'
import { Typography, useSoughtRow, useTheme } from '@habitra/shared-ui'
import type { RefObject } from 'react'
import { FlatList, Platform, View, type FlatListProps, type GestureResponderEvent } from 'react-native'
import { ComboBoxOption, type ListEntry } from './ComboBoxOption'
import { getOptionLabelDefault, getOptionValueDefault, labelToID, type OptionGetters } from './options'
import { useSelectTexts } from './strings'

/** What a caller may set of the list, such as what comes after the last option. */
export type OptionListProps<Option> = Partial<FlatListProps<ListEntry<Option>>>

export interface SelectListBoxProps<Option> extends OptionGetters<Option> {
  id: string
  /** The id of what names the list. */
  labelID: string
  selectListOpen: boolean
  flatListRef: RefObject<FlatList<ListEntry<Option>> | null>
  filteredOptions: readonly Option[]
  optionFocusedIndex?: number
  /** The value of one option, or the options that are chosen. */
  value?: string | readonly Option[]
  handleToggle: (option: ListEntry<Option>, event: GestureResponderEvent) => void
  /** In the browser, where the list itself can have the keyboard. */
  onKeyDown?: (event: never) => void
  flatListProps?: OptionListProps<Option>
}

export function SelectListBox<Option extends object>({
  id,
  labelID,
  selectListOpen,
  flatListRef,
  filteredOptions,
  getOptionLabel = getOptionLabelDefault,
  getOptionValue = getOptionValueDefault,
  optionFocusedIndex,
  value,
  handleToggle,
  onKeyDown,
  flatListProps,
}: SelectListBoxProps<Option>) {
  const { spacing } = useTheme()
  const { small: isNarrow } = useWindowDimensionsQuery()

  const chosen = typeof value === 'string' ? [value] : value?.map(getOptionValue)
  const entries = filteredOptions.map((option, index): ListEntry<Option> => {
    const key = getOptionValue(option)
    return { ...option, key, selected: chosen?.includes(key) ?? false, focused: index === optionFocusedIndex }
  })
  const shown = selectListOpen ? entries : []
  const soughtRow = useSoughtRow(flatListRef, shown.length)
  const marked = optionFocusedIndex === undefined ? undefined : shown[optionFocusedIndex]

  // The toolkit's types know nothing of this role.
  const listBox: object = shown.length
    ? {
        role: 'listbox',
        tabIndex: 0,
        'aria-multiselectable': true,
        'aria-activedescendant': marked && labelToID(getOptionLabel(marked), optionFocusedIndex ?? 0),
        onKeyDown,
      }
    : { role: 'status' } // Why there are none is read out.

  return (
    <FlatList
      ref={flatListRef}
      id={id}
      accessible={false}
      {...(selectListOpen && (Platform.OS === 'web' ? listBox : { role: 'combobox' }))}
      aria-labelledby={labelID}
      data={shown}
      keyExtractor={(_entry, index) => String(index)}
      renderItem={({ item, index }) => (
        <ComboBoxOption option={item} getOptionLabel={getOptionLabel} index={index} onPress={handleToggle} />
      )}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={NoOptions}
      // With the keyboard up, the first tap chooses.
      keyboardShouldPersistTaps="handled"
      {...soughtRow}
      contentContainerStyle={isNarrow && { paddingBottom: spacing.xxxl }}
      {...flatListProps}
      style={[
        { display: selectListOpen ? 'flex' : 'none' },
        !isNarrow && { width: '100%', maxHeight: 250 },
        flatListProps?.style,
      ]}
    />
  )
}

function Gap() {
  const { spacing } = useTheme()
  return <View style={{ height: spacing.xs }} />
}

function NoOptions() {
  const { noOptions } = useSelectTexts()
  return (
    <View style={{ height: 36, justifyContent: 'center' }}>
      <Typography>{noOptions}</Typography>
    </View>
  )
}
