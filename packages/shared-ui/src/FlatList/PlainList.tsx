import { Fragment, type ReactNode, type Ref } from 'react'
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native'
import { useScrollIndicatorInsets } from './listHooks'
import { ListFailure } from './ListFailure'
import { ListFoot } from './ListFoot'
import type { PagedListProps } from './types'
import { useEntries, type EntryFrame } from './useEntries'

export interface PlainListProps<Item> extends PagedListProps<Item>, Omit<ScrollViewProps, 'children'> {
  ref?: Ref<ScrollView>
}

interface Looks extends EntryFrame {
  header: ReactNode
}

/** A paged list that draws everything at once, for few records. It asks for no further pages by itself. */
export function PlainList<Item>(list: PlainListProps<Item> & Looks) {
  const { entries, getKey, drawEntry, hasFailed, foot, props: ownProps } = useEntries(list)
  const { header, refreshing = false, onRefresh, ...props } = ownProps
  const scrollIndicatorInsets = useScrollIndicatorInsets()
  return (
    <ScrollView
      scrollIndicatorInsets={scrollIndicatorInsets}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      {...props}
    >
      {header}
      {entries.map((entry, index) => (
        <Fragment key={getKey(entry, index)}>{drawEntry(index)}</Fragment>
      ))}
      {hasFailed && <ListFailure error={foot.error} onRetry={onRefresh} />}
      <ListFoot {...foot} persistEndOfResults={false} />
    </ScrollView>
  )
}
