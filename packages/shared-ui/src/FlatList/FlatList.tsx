import { useTheme } from '@habitra/tokens'
import { FlatListItemSeparator } from './FlatListItemSeparator'
import { ListTopLine } from './ListTopLine'
import { VirtualisedList, type VirtualisedListProps } from './VirtualisedList'

export interface FlatListProps<Item> extends VirtualisedListProps<Item> {
  itemSeparators?: boolean
}

/** Rows with lines between them, read page by page. */
export function FlatList<Item>({ itemSeparators = true, ListFooterComponentStyle, ...props }: FlatListProps<Item>) {
  const { colors } = useTheme()
  return (
    <VirtualisedList
      frameEntry={(row) => row}
      ItemSeparatorComponent={itemSeparators ? FlatListItemSeparator : undefined}
      ListHeaderComponent={ListTopLine}
      footer={{ style: [{ borderTopWidth: 1, borderColor: colors.borderLow }, ListFooterComponentStyle] }}
      {...props}
    />
  )
}
