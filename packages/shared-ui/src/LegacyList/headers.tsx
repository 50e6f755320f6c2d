import { useTheme } from '@habitra/tokens'
import { CardFlatListHeader } from '../CardFlatList/CardFlatListHeader'

export interface LegacyListTitles {
  title?: string
  subtitle?: string
}

/** What parts the rows of the older lists. */
export function useBottomLine() {
  const { colors } = useTheme()
  return { borderBottomWidth: 1, borderColor: colors.borderLow }
}

/** The heading of rows that reach from edge to edge. */
export function LegacyFlatListHeader({ isLow = false, ...titles }: LegacyListTitles & { isLow?: boolean }) {
  const { spacing } = useTheme()
  const line = useBottomLine()
  const paddingTop = titles.title && !isLow ? spacing.md : 0
  return <CardFlatListHeader {...titles} style={[line, { paddingHorizontal: spacing.md, paddingTop }]} />
}
