import { useTheme } from '@habitra/tokens'
import type { ReactElement, Ref } from 'react'
import { FlatList, type FlatListProps, type ListRenderItemInfo, type ViewStyle } from 'react-native'
import { CardFlatListHeader } from '../CardFlatList/CardFlatListHeader'
import { useScrollIndicatorInsets } from '../FlatList'
import { LegacyFlatListHeader, useBottomLine, type LegacyListTitles } from './headers'

interface Identified {
  id: string | number
}

interface BaseListProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  ref?: Ref<FlatList<Item>>
  data?: readonly Item[] | null
}

interface ListProps<Item, Row> extends Omit<BaseListProps<Item>, 'renderItem'>, LegacyListTitles {
  renderItem: (row: ListRenderItemInfo<Item> & Row) => ReactElement | null
}

/** What the list asks of the look of a row. */
interface RowStyle {
  style: ViewStyle
}

export type LegacyFlatListProps<Item> = ListProps<Item, RowStyle>

/** Rows with a line below each, drawn by the caller. */
export function LegacyFlatList<Item extends Identified>({
  title,
  subtitle,
  renderItem,
  ...props
}: LegacyFlatListProps<Item>) {
  const style = useBottomLine()
  return (
    <BaseList
      ListHeaderComponent={<LegacyFlatListHeader title={title} subtitle={subtitle} />}
      renderItem={(info) => renderItem({ ...info, style })}
      {...props}
    />
  )
}

/** Cards that stand apart, drawn by the caller. */
export function LegacyCardFlatList<Item extends Identified>({
  title,
  subtitle,
  renderItem,
  contentContainerStyle,
  ...props
}: LegacyFlatListProps<Item>) {
  const { spacing } = useTheme()
  const style = { marginBottom: spacing.md }
  return (
    <BaseList
      ListHeaderComponent={<CardFlatListHeader title={title} subtitle={subtitle} />}
      renderItem={(info) => renderItem({ ...info, style })}
      contentContainerStyle={[{ padding: spacing.md }, contentContainerStyle]}
      {...props}
    />
  )
}

/** All that a `LegacySelectableListItem` has to know, and more. */
interface SelectableRow extends RowStyle {
  selected: boolean
  onPress: () => void
  disabled?: boolean
  isRefreshing?: boolean
}

export interface LegacySelectableFlatListProps<Item, Key extends keyof Item> extends ListProps<Item, SelectableRow> {
  /** The field that tells one choice from another: "id" unless another is named. */
  selectedKey?: Key
  /** Of the chosen records, what that field holds. The list changes none of it. */
  selected?: readonly Item[Key][]
  onSelectItem: (key: Item[Key]) => void
  disabled?: boolean
  isRefreshing?: boolean
}

/** Rows to choose from; what a press means is up to the caller. */
export function LegacySelectableFlatList<Item extends Identified, Key extends keyof Item = 'id'>({
  title,
  subtitle,
  renderItem,
  selectedKey = 'id' as Key,
  selected = [],
  onSelectItem,
  disabled,
  isRefreshing,
  ...props
}: LegacySelectableFlatListProps<Item, Key>) {
  const style = useBottomLine()
  return (
    <BaseList
      ListHeaderComponent={<LegacyFlatListHeader title={title} subtitle={subtitle} isLow />}
      renderItem={(info) => {
        const key = info.item[selectedKey]
        const onPress = () => onSelectItem(key)
        return renderItem({ ...info, style, selected: selected.includes(key), onPress, disabled, isRefreshing })
      }}
      {...props}
    />
  )
}

function BaseList<Item extends Identified>({ data, style, ...props }: BaseListProps<Item>) {
  const scrollIndicatorInsets = useScrollIndicatorInsets()
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => String(id)}
      scrollIndicatorInsets={scrollIndicatorInsets}
      {...props}
      style={[{ flex: 1 }, style]}
    />
  )
}
