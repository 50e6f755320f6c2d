import { useTheme } from '@habitra/tokens'
import type { ReactElement, ReactNode, Ref } from 'react'
import { ScrollView, View, type ScrollViewProps, type ViewStyle } from 'react-native'
import { CardFlatListHeader } from '../CardFlatList/CardFlatListHeader'
import { LegacyFlatListHeader, useBottomLine, type LegacyListTitles } from './headers'

export interface LegacyFlatListNVProps<Item> extends Omit<ScrollViewProps, 'children'>, LegacyListTitles {
  ref?: Ref<ScrollView>
  data?: readonly Item[] | null
  renderItem: (row: { item: Item; index: number }) => ReactNode
  ListEmptyComponent?: ReactElement | null
}

/** `LegacyFlatList` for few rows: it draws all of them at once. */
export function LegacyFlatListNV<Item>({ title, subtitle, ...props }: LegacyFlatListNVProps<Item>) {
  const line = useBottomLine()
  return <BaseList {...props} header={<LegacyFlatListHeader title={title} subtitle={subtitle} />} rowStyle={line} />
}

/** `LegacyCardFlatList` for few cards: it draws all of them at once. */
export function LegacyCardFlatListNV<Item>({
  title,
  subtitle,
  contentContainerStyle,
  ...props
}: LegacyFlatListNVProps<Item>) {
  const { spacing } = useTheme()
  return (
    <BaseList
      {...props}
      header={<CardFlatListHeader title={title} subtitle={subtitle} />}
      rowStyle={{ marginBottom: spacing.md }}
      contentContainerStyle={[{ padding: spacing.md }, contentContainerStyle]}
    />
  )
}

interface BaseListProps<Item> extends Omit<LegacyFlatListNVProps<Item>, keyof LegacyListTitles> {
  header: ReactElement
  rowStyle: ViewStyle
}

function BaseList<Item>({
  data,
  renderItem,
  ListEmptyComponent,
  header,
  rowStyle,
  style,
  ...props
}: BaseListProps<Item>) {
  return (
    <ScrollView {...props} style={[{ flex: 1 }, style]}>
      {header}
      {data?.length
        ? data.map((item, index) => (
            <View key={index} style={rowStyle}>
              {renderItem({ item, index })}
            </View>
          ))
        : ListEmptyComponent}
    </ScrollView>
  )
}
