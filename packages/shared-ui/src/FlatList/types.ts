import type { ComponentType } from 'react'
import type { ListRenderItemInfo } from 'react-native'

export interface ListItemInfo<Item> {
  item: Item
  index: number
  /** Only in a virtualised list. */
  separators?: ListRenderItemInfo<unknown>['separators']
}

/** What a paged query (`useFlatListQuery`) and the screen tell a list. */
export interface PagedListProps<Item> {
  /** The records of all pages that are there. */
  data?: readonly Item[]
  ItemComponent: ComponentType<ListItemInfo<Item>>
  /** Shown `numLoadingItems` times while `isLoading`. */
  LoadingItemComponent?: ComponentType
  isLoading?: boolean
  /** Together with `isLoading`: the first read has failed, which the list says in place of the placeholders. */
  error?: Error | null
  /** The foot says that more is on its way. */
  hasNextPage?: boolean
  numLoadingItems?: number
  totalRecords?: number
  totalRecordsLoaded?: number
  totalPages?: number
  keyExtractor?: (item: Item, index: number) => string
  onEndReached?: () => void
  refreshing?: boolean
  onRefresh?: () => void
}
