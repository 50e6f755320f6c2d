import { isSelected } from '@habitra/hooks'
import { createContext, useContext, type ComponentType } from 'react'

/** What is chosen. The list keeps none of it: the caller changes it and gets the presses. */
export interface ListSelection<Item> {
  selectedItems?: readonly Item[]
  /** With `selectAll`: what is not chosen. */
  deselectedItems?: readonly Item[]
  selectAll?: boolean
  /** The field by which two records are the same: "id" unless another is named. */
  selectedKey?: keyof Item
  /** Each row gets it as `onPress`. */
  onSelectItem?: (item: Item) => void
}

export interface SelectableRowProps<Item> {
  selected: boolean
  onPress?: (item: Item) => void
}

interface Rows<Item, Info> extends ListSelection<Item> {
  ItemComponent: ComponentType<Info & SelectableRowProps<Item>>
}

/** For one list. Its rows learn of the selection past it, and those that stay as they are need not be drawn again. */
export function createSelectableRow<Item, Info extends { item: Item }>() {
  const RowsContext = createContext<Rows<Item, Info> | null>(null)

  function SelectableRow(info: Info) {
    const rows = useContext(RowsContext)
    if (!rows) return null
    const { ItemComponent, onSelectItem } = rows
    return <ItemComponent {...info} selected={isItemSelected(info.item, rows)} onPress={onSelectItem} />
  }
  return { RowsContext, SelectableRow }
}

function isItemSelected<Item>(
  item: Item,
  { selectAll, selectedKey = 'id' as keyof Item, selectedItems = [], deselectedItems = [] }: ListSelection<Item>,
) {
  return selectAll ? !isSelected(item, deselectedItems, selectedKey) : isSelected(item, selectedItems, selectedKey)
}
