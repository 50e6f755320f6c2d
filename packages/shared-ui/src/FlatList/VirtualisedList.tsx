import type { Ref } from 'react'
import { FlatList as ToolkitFlatList, type FlatListProps as ToolkitFlatListProps } from 'react-native'
import type { FlatListFooterLoaderProps } from './FlatListFooterLoader'
import { useScrollIndicatorInsets } from './listHooks'
import { ListFailure } from './ListFailure'
import { ListFoot } from './ListFoot'
import type { PagedListProps } from './types'
import { useDrawnEnd } from './useDrawnEnd'
import { useEntries, type EntryFrame } from './useEntries'

export interface VirtualisedListProps<Item>
  extends PagedListProps<Item>, Omit<ToolkitFlatListProps<unknown>, keyof PagedListProps<Item> | 'renderItem'> {
  ref?: Ref<ToolkitFlatList<unknown>>
}

interface Looks extends EntryFrame {
  footer: Pick<FlatListFooterLoaderProps, 'persistEndOfResults' | 'style'>
}

/** A paged list that draws only what is near the window. Properties for the toolkit's list win over its own. */
export function VirtualisedList<Item>(list: VirtualisedListProps<Item> & Looks) {
  const { entries, getKey, drawEntry, hasFailed, foot, props: ownProps } = useEntries(list)
  const { refreshing = false, ListEmptyComponent, footer, ...props } = ownProps
  const scrollIndicatorInsets = useScrollIndicatorInsets()
  const { isEndDrawn, endSign } = useDrawnEnd(entries.length)
  return (
    <ToolkitFlatList
      data={entries}
      keyExtractor={getKey}
      renderItem={({ index, separators }) => (
        <>
          {drawEntry(index, separators)}
          {index === entries.length - 1 && endSign}
        </>
      )}
      scrollIndicatorInsets={scrollIndicatorInsets}
      refreshing={refreshing}
      // The foot offers to try a failed page again; scrolling to that button would take it away.
      onEndReached={foot.error ? undefined : foot.onEndReached}
      ListEmptyComponent={hasFailed ? <ListFailure error={foot.error} onRetry={props.onRefresh} /> : ListEmptyComponent}
      ListFooterComponent={<ListFoot {...foot} {...footer} isEndDrawn={isEndDrawn} />}
      {...props}
    />
  )
}
