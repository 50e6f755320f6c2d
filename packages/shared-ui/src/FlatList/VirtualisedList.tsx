import type { ReactElement, Ref } from 'react'
import { FlatList as ToolkitFlatList, type FlatListProps as ToolkitFlatListProps } from 'react-native'
import { FlatListFooterLoader, type FlatListFooterLoaderProps } from './FlatListFooterLoader'
import { useScrollIndicatorInsets } from './listHooks'
import type { PagedListProps } from './types'
import { useEntries } from './useEntries'

export interface VirtualisedListProps<Item>
  extends PagedListProps<Item>, Omit<ToolkitFlatListProps<unknown>, keyof PagedListProps<Item> | 'renderItem'> {
  ref?: Ref<ToolkitFlatList<unknown>>
}

interface Looks {
  /** Puts around an entry what its place asks for. */
  frameEntry: (entry: ReactElement | null, index: number) => ReactElement | null
  footer: Pick<FlatListFooterLoaderProps, 'persistEndOfResults' | 'style'>
}

/** A paged list that draws only what is near the window. Properties for the toolkit's list win over its own. */
export function VirtualisedList<Item>({
  data,
  ItemComponent,
  LoadingItemComponent,
  isLoading,
  numLoadingItems,
  keyExtractor,
  totalRecords,
  totalRecordsLoaded,
  totalPages,
  refreshing = false,
  frameEntry,
  footer,
  ...props
}: VirtualisedListProps<Item> & Looks) {
  const content = { data, ItemComponent, LoadingItemComponent, isLoading, numLoadingItems, keyExtractor }
  const { entries, getKey, drawEntry } = useEntries(content)
  const scrollIndicatorInsets = useScrollIndicatorInsets()
  const recordsLoaded = totalRecordsLoaded === totalRecords
  return (
    <ToolkitFlatList
      data={entries}
      keyExtractor={getKey}
      renderItem={({ index, separators }) => frameEntry(drawEntry(index, separators), index)}
      scrollIndicatorInsets={scrollIndicatorInsets}
      refreshing={refreshing}
      // A list that isn't read in pages has no numbers that say whether it has ended.
      ListFooterComponent={
        isLoading ? null : <FlatListFooterLoader {...{ recordsLoaded, totalRecords, totalPages, ...footer }} />
      }
      {...props}
    />
  )
}
