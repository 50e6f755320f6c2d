import type { ComponentType, ReactElement } from 'react'
import { RecordBoundary } from '../RecordBoundary'
import { WhileLoading } from '../Skeleton'
import { useKeyExtractor, useLoadingItems } from './listHooks'
import type { ListItemInfo, PagedListProps } from './types'

export interface EntryFrame {
  /** Puts around an entry what its place asks for. */
  frameEntry: (entry: ReactElement | null, index: number) => ReactElement | null
}

/**
 * What a list shows: placeholders while it loads, then its records. Neither once the first read has failed. `foot` is for
 * what stands below them, and `props` are the properties that are left for the toolkit's list.
 */
export function useEntries<Item, Props>({
  data = [],
  ItemComponent,
  LoadingItemComponent,
  isLoading: isPending = false,
  error,
  numLoadingItems,
  keyExtractor,
  frameEntry,
  hasNextPage,
  totalRecords,
  totalRecordsLoaded: _,
  totalPages,
  onEndReached,
  ...props
}: PagedListProps<Item> & EntryFrame & Props) {
  const hasFailed = Boolean(isPending && error)
  const isLoading = isPending && !hasFailed
  const loadingItems = useLoadingItems(numLoadingItems)
  const getDefaultKey = useKeyExtractor()
  const entries: readonly unknown[] = isLoading ? loadingItems : data

  /** The caller's keys are made for records, not for placeholders. */
  const getKey = (_entry: unknown, index: number) => {
    const item = data[index]
    return isLoading || item === undefined ? String(index) : (keyExtractor ?? getDefaultKey)(item, index)
  }

  const drawEntry = (index: number, separators?: ListItemInfo<Item>['separators']) => {
    const item = data[index]
    if (isLoading || item === undefined) {
      const Loading = isLoading && LoadingItemComponent
      return frameEntry(Loading ? <Placeholder Component={Loading} index={index} /> : null, index)
    }
    const entry = <Entry Component={ItemComponent} item={item} index={index} separators={separators} />
    return <RecordBoundary record={item}>{frameEntry(entry, index)}</RecordBoundary>
  }
  const foot = { isLoading: isPending, error, hasNextPage, totalRecords, totalPages, onEndReached }
  return { entries, getKey, drawEntry, hasFailed, foot, props }
}

/** The first speaks for all of them: what pulses on the screen says nothing to a screen reader. */
export function Placeholder({ Component, index }: { Component: ComponentType; index: number }) {
  if (index > 0) return <Component />
  return (
    <WhileLoading>
      <Component />
    </WhileLoading>
  )
}

/** A list draws all its entries again whenever one record changes; here the compiler stops that for the others. */
const Entry = <Item,>({
  Component,
  item,
  index,
  separators,
}: ListItemInfo<Item> & { Component: ComponentType<ListItemInfo<Item>> }) => (
  <Component item={item} index={index} separators={separators} />
)
