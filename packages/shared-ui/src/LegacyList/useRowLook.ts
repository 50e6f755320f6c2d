import { useTheme } from '@habitra/tokens'
import type { ViewStyle } from 'react-native'

/** What the older rows have in common. */
export function useRowLook() {
  const { colors, colorByMode, spacing } = useTheme()
  const row: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.md,
    backgroundColor: colors.backgroundContainer,
    outlineOffset: -2, // The list would cut off the keyboard's ring.
  }
  return { row, muted: colorByMode('gray600', 'gray400'), largeText: { fontSize: 24, lineHeight: 30 } }
}
