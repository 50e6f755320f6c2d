import Sortable, { type SortableGridProps } from 'react-native-sortables'

export type SortableListProps<Item> = Pick<
  SortableGridProps<Item>,
  'renderItem' | 'rowGap' | 'activeItemScale' | 'itemExiting' | 'scrollableRef' | 'onDragStart'
> & {
  items: Item[]
  getKey: (item: Item) => string
  /** Told of the new order once a row has been dropped. */
  onDrop: (items: Item[]) => void
}

/** Rows that are dragged into order by the `Sortable.Handle` in each. The list around them scrolls along. */
export const SortableList = <Item,>({ items, getKey, onDrop, ...props }: SortableListProps<Item>) => (
  <Sortable.Grid
    data={items}
    keyExtractor={getKey}
    customHandle
    sortEnabled={items.length > 1}
    dragActivationDelay={100}
    overDrag="vertical"
    activeItemScale={1}
    inactiveItemOpacity={1}
    onDragEnd={({ data }) => onDrop(data)}
    {...props}
  />
)
