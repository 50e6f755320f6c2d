import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { FlatListItemSeparator } from './FlatListItemSeparator'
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
      // A line above the first row, over the list's edge.
      ListHeaderComponent={<View style={{ marginTop: -1, borderBottomWidth: 1, borderColor: colors.borderLow }} />}
      footer={{ style: [{ borderTopWidth: 1, borderColor: colors.borderLow }, ListFooterComponentStyle] }}
      {...props}
    />
  )
}
