import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import { View, type ViewProps } from 'react-native'

/** A raised surface. */
export function Box({ style, ...props }: ViewProps & { ref?: Ref<View> }) {
  const { colors, rounding, shadows, spacing } = useTheme()
  const surface = {
    ...shadows.box,
    padding: spacing.md,
    borderRadius: rounding.raisedSurface,
    backgroundColor: colors.backgroundRaised,
  }
  return <View {...props} style={[surface, style]} />
}
