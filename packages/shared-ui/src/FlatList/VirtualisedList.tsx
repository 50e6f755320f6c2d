import type { Ref } from 'react'
import { FlatList as ToolkitFlatList, type FlatListProps as ToolkitFlatListProps } from 'react-native'
import type { FlatListFooterLoaderProps } from './FlatListFooterLoader'
import { useScrollIndicatorInsets } from './listHooks'
import { ListFailure } from './ListFailure'
import { ListFoot } from './ListFoot'
import type { PagedListProps } from './types'
import { useEntries, type EntryFrame } from './useEntries'

export interface VirtualisedListProps<Item>
  extends PagedListProps<Item>, Omit<ToolkitFlatListProps<unknown>, keyof PagedListProps<Item> | 'renderItem'> {
  ref?: Ref<ToolkitFlatList<unknown>>
}

interface Looks extends EntryFrame {
  footer: Pick<FlatListFooterLoaderProps, 'persistEndOfResults' | 'style'>
}

/** A paged list that draws only what is near the window. Properties for the toolkit's list win over its own. */
export function VirtualisedList<Item>({
  data,
  ItemComponent,
  LoadingItemComponent,
  isLoading,
  error,
  numLoadingItems,
  keyExtractor,
  hasNextPage,
  totalRecords,
  totalRecordsLoaded: _,
  totalPages,
  onEndReached,
  refreshing = false,
  ListEmptyComponent,
  frameEntry,
  footer,
  ...props
}: VirtualisedListProps<Item> & Looks) {
  const content = {
    data,
    ItemComponent,
    LoadingItemComponent,
    isLoading,
    error,
    numLoadingItems,
    keyExtractor,
    frameEntry,
  }
  const { entries, getKey, drawEntry, hasFailed } = useEntries(content)
  const scrollIndicatorInsets = useScrollIndicatorInsets()
  return (
    <ToolkitFlatList
      data={entries}
      keyExtractor={getKey}
      renderItem={({ index, separators }) => drawEntry(index, separators)}
      scrollIndicatorInsets={scrollIndicatorInsets}
      refreshing={refreshing}
      // The foot offers to try a failed page again; scrolling to that button would take it away.
      onEndReached={error ? undefined : onEndReached}
      ListEmptyComponent={hasFailed ? <ListFailure onRetry={props.onRefresh} /> : ListEmptyComponent}
      ListFooterComponent={
        <ListFoot {...{ isLoading, error, hasNextPage, totalRecords, totalPages, onEndReached, ...footer }} />
      }
      {...props}
    />
  )
}
