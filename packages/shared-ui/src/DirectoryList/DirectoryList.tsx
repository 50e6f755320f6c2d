import { isSelected, type SelectAll } from '@habitra/hooks'
import { Person, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useState, type ComponentType, type RefObject } from 'react'
import { Platform, RefreshControl, ScrollView, SectionList, View } from 'react-native'
import { FlatListItemSeparator } from '../FlatList'
import { ListFailure } from '../FlatList/ListFailure'
import { Placeholder } from '../FlatList/useEntries'
import { useOwnTexts } from '../kitTexts'
import { ListItemLoadingContainer, ListItemLoadingValue } from '../ListItem'
import { Result } from '../Result'
import { DirectoryAlphabet, type DirectoryAlphabetProps } from './DirectoryAlphabet'
import { DirectoryRow, SECTION_GAP } from './DirectoryRow'
import { getRowLayout } from './rowLayout'
import type { DirectoryConfig, DirectorySection, LabelledItem } from './sections'

/** As `useSelectedItems` gives them. */
interface Selection<Item> {
  /** Whatever it says: once it is there, each row has a box. */
  selectable?: boolean
  selectAll?: SelectAll
  /** The field by which two records are the same item. */
  selectedKey?: keyof Item
  selectedItems?: readonly Item[]
  deselectedItems?: readonly Item[]
  onSelectItem?: (item: Item, checked: boolean) => void
}

interface EmptyListProps {
  title?: string
  Icon?: IconComponent
  /** In place of the icon. */
  Graphic?: ComponentType
}

export interface DirectoryListProps<Item> extends Selection<Item> {
  sectionListRef?: RefObject<SectionList<LabelledItem<Item>, DirectorySection<Item>> | null>
  data: readonly DirectorySection<Item>[]
  config: DirectoryConfig<Item>
  /** The title of the empty list, unless `emptyResult` has one. */
  emptyListText?: string
  alphabetProps: DirectoryAlphabetProps
  isLoading?: boolean
  /** Together with `isLoading`: the first read has failed, which the list says in place of the placeholders. */
  error?: Error | null
  refreshing?: boolean
  onRefresh?: () => void
  keyExtractor?: (item: Item, index: number) => string
  emptyResult?: EmptyListProps
  SectionSeparatorComponent?: ComponentType
}

/** Names under their letters, with an index at the side. `useDirectory` gives most of its properties. */
export function DirectoryList<Item>({
  sectionListRef,
  data,
  config,
  emptyListText,
  alphabetProps,
  isLoading = false,
  error,
  refreshing = false,
  onRefresh,
  keyExtractor,
  emptyResult,
  SectionSeparatorComponent = SectionSeparator,
  ...selection
}: DirectoryListProps<Item>) {
  const { spacing } = useTheme()
  const [bandHeight, setBandHeight] = useState(spacing.sm + SEPARATOR_MARGIN)
  const [soughtLetter, setSoughtLetter] = useState<string>()
  const onFound = () => setSoughtLetter(undefined)
  const heights = { sectionGap: SECTION_GAP, rowGap: spacing.xxs, band: bandHeight }
  const isSelectable = selection.selectable !== undefined

  const drawNames = () => (
    <SectionList
      ref={sectionListRef}
      sections={data}
      renderItem={({ item, index, section }) => (
        <>
          <DirectoryRow
            section={index === 0 ? section.title : undefined}
            value={item}
            config={config}
            checked={isSelectable ? isChecked(item, selection) : undefined}
            onChecked={isSelectable ? selection.onSelectItem : undefined}
            isSought={index === 0 && section.title === soughtLetter}
            onFound={onFound}
          />
          {index === section.data.length - 1 && section !== data.at(-1) && (
            <View onLayout={({ nativeEvent }) => setBandHeight(nativeEvent.layout.height)}>
              <SectionSeparatorComponent />
            </View>
          )}
        </>
      )}
      keyExtractor={keyExtractor ?? ((_item, index) => String(index))}
      getItemLayout={(_sections, index) => getRowLayout(data, index, heights)}
      initialNumToRender={100}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      // With the keyboard of the search up, the first tap chooses.
      keyboardShouldPersistTaps="handled"
      // It covers the last names. A browser would take any scrolling for a drag, also that after a letter was typed.
      keyboardDismissMode={Platform.select({ native: 'on-drag' })}
      ListEmptyComponent={<EmptyList title={emptyListText} {...emptyResult} />}
      refreshing={refreshing}
      onRefresh={onRefresh}
      style={{ height: '100%' }}
    />
  )

  const drawPlaceholders = () => (
    <ScrollView refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}>
      {error ? (
        <ListFailure onRetry={onRefresh} />
      ) : (
        Array.from({ length: 11 }, (_, index) => <Placeholder key={index} Component={LoadingItem} index={index} />)
      )}
    </ScrollView>
  )

  // The letters come first for the keyboard, which would have to pass all names to reach them.
  return (
    <View style={{ flex: 1, flexDirection: 'row-reverse', alignItems: 'center', marginTop: 16 }}>
      <DirectoryAlphabet
        alphabet={alphabetProps.alphabet}
        onPress={(index) => {
          alphabetProps.onPress(index)
          setSoughtLetter(data[index]?.title)
        }}
      />
      <View style={{ flex: 1, height: '100%' }}>{isLoading ? drawPlaceholders() : drawNames()}</View>
    </View>
  )
}

function isChecked<Item>(
  item: Item,
  { selectAll, selectedKey, selectedItems = [], deselectedItems = [] }: Selection<Item>,
) {
  if (selectAll === true) return true
  const listed = selectAll === 'mixed' ? deselectedItems : selectedItems
  const isListed = selectedKey !== undefined && isSelected(item, listed, selectedKey)
  return selectAll === 'mixed' ? !isListed : isListed
}

const SEPARATOR_MARGIN = 2

function SectionSeparator() {
  const { spacing } = useTheme()
  return (
    <View style={{ height: spacing.sm, marginTop: SEPARATOR_MARGIN, justifyContent: 'center' }}>
      <FlatListItemSeparator />
    </View>
  )
}

const LoadingItem = () => (
  <ListItemLoadingContainer>
    <ListItemLoadingValue />
  </ListItemLoadingContainer>
)

function EmptyList({ title, Icon = Person, Graphic }: EmptyListProps) {
  const { noContacts } = useOwnTexts(english, spanish)
  return <Result title={title ?? noContacts} {...(Graphic ? { Graphic } : { Icon, iconColor: 'primary' })} />
}

const english = { noContacts: 'No Contacts Found' }
const spanish = { noContacts: 'No se encontraron contactos' }
