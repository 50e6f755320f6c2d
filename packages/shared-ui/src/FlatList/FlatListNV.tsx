import { FlatListItemSeparator } from './FlatListItemSeparator'
import { PlainList, type PlainListProps } from './PlainList'

export interface FlatListNVProps<Item> extends PlainListProps<Item> {
  itemSeparators?: boolean
}

/** `FlatList` for few rows: it draws all of them at once. */
export function FlatListNV<Item>({ itemSeparators = true, ...props }: FlatListNVProps<Item>) {
  const separator = itemSeparators && <FlatListItemSeparator />
  return (
    <PlainList
      {...props}
      header={separator}
      frameEntry={(row) => (
        <>
          {row}
          {separator}
        </>
      )}
    />
  )
}
