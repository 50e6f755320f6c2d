import { useState, type ComponentType } from 'react'
import { FlatList, type FlatListProps } from '../FlatList'
import type { ListItemInfo } from '../FlatList/types'
import { createSelectableRow, type ListSelection, type SelectableRowProps } from './selection'

export interface SelectableFlatListProps<Item> extends Omit<FlatListProps<Item>, 'ItemComponent'>, ListSelection<Item> {
  ItemComponent: ComponentType<ListItemInfo<Item> & SelectableRowProps<Item>>
}

/** A `FlatList` whose rows know whether they are chosen. */
export function SelectableFlatList<Item>({
  ItemComponent,
  selectedItems,
  deselectedItems,
  selectAll,
  selectedKey,
  onSelectItem,
  totalRecords,
  totalRecordsLoaded,
  hasNextPage,
  ...props
}: SelectableFlatListProps<Item>) {
  const hasMore = hasNextPage ?? totalRecordsLoaded !== totalRecords
  const [{ RowsContext, SelectableRow }] = useState(createSelectableRow<Item, ListItemInfo<Item>>)
  return (
    <RowsContext value={{ ItemComponent, selectedItems, deselectedItems, selectAll, selectedKey, onSelectItem }}>
      <FlatList {...props} hasNextPage={hasMore} totalRecords={totalRecords} ItemComponent={SelectableRow} />
    </RowsContext>
  )
}
