import { useTheme } from '@habitra/native-ui'
import { View, type ViewProps } from 'react-native'

/** Frames an instruction. */
export function Panel({ style, ...props }: ViewProps) {
  const { colorByMode, rounding, spacing } = useTheme()
  const panel = {
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xl,
    borderRadius: rounding.xxl,
    backgroundColor: colorByMode('info100', 'info800'),
  }
  return <View {...props} style={[panel, style]} />
}
