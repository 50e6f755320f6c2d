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
  numLoadingItems?: number
  totalRecords?: number
  totalRecordsLoaded?: number
  totalPages?: number
  keyExtractor?: (item: Item, index: number) => string
  onEndReached?: () => void
  refreshing?: boolean
  onRefresh?: () => void
}
