/*
 * Stacks its children with a small gap and draws a border below them, in spacing and colour taken
 * from the theme.
 */
import { useTheme } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

/** Closed by a thin line. */
export function RuledBlock({ children }: PropsWithChildren) {
  const { colors, spacing } = useTheme()
  const line = { borderBottomWidth: 1, borderBottomColor: colors.borderLow }
  return <View style={[{ gap: spacing.sm, paddingBottom: spacing.md }, line]}>{children}</View>
}
