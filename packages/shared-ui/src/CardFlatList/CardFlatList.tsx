import { useTheme } from '@habitra/tokens'
import { VirtualisedList, type VirtualisedListProps } from '../FlatList/VirtualisedList'
import { CardFlatListHeader } from './CardFlatListHeader'
import { CardFlatListItemWrapper } from './CardFlatListItemWrapper'

export interface CardFlatListProps<Item> extends VirtualisedListProps<Item> {
  /** The heading; `ListHeaderComponent` takes its place. */
  title?: string
  subtitle?: string
  /** Between the cards. */
  spacing?: number
}

/** Cards in one or more columns, read page by page. */
export function CardFlatList<Item>({
  title,
  subtitle,
  numColumns = 1,
  spacing,
  ListHeaderComponent,
  ...props
}: CardFlatListProps<Item>) {
  const theme = useTheme()
  return (
    <VirtualisedList
      numColumns={numColumns}
      frameEntry={(card, index) => (
        <CardFlatListItemWrapper numColumns={numColumns} index={index} spacing={spacing}>
          {card}
        </CardFlatListItemWrapper>
      )}
      contentContainerStyle={{ padding: theme.spacing.md }}
      ListHeaderComponent={ListHeaderComponent ?? <CardFlatListHeader title={title} subtitle={subtitle} />}
      footer={{ persistEndOfResults: false }}
      {...props}
    />
  )
}
