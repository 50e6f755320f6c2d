import { PlainList, type PlainListProps } from '../FlatList/PlainList'
import { CardFlatListHeader } from './CardFlatListHeader'
import { CardFlatListItemWrapper } from './CardFlatListItemWrapper'

export interface CardFlatListNVProps<Item> extends PlainListProps<Item> {
  title?: string
  subtitle?: string
  /** The cards form columns where `contentContainerStyle` wraps them into rows. */
  numColumns?: number
  /** Between the cards. */
  spacing?: number
}

/** `CardFlatList` for few cards: it draws all of them at once. */
export const CardFlatListNV = <Item,>({
  title,
  subtitle,
  numColumns,
  spacing,
  ...props
}: CardFlatListNVProps<Item>) => (
  <PlainList
    {...props}
    header={<CardFlatListHeader title={title} subtitle={subtitle} />}
    frameEntry={(card, index) => (
      <CardFlatListItemWrapper numColumns={numColumns} index={index} spacing={spacing}>
        {card}
      </CardFlatListItemWrapper>
    )}
  />
)
