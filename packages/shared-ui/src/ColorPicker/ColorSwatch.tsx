import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'

/** Shows a colour at the end of a field. A touch goes through to the field. */
export function ColorSwatch({ color }: { color?: string }) {
  const { colors, rounding } = useTheme()
  return (
    <View
      style={{
        width: 24,
        height: 24,
        borderWidth: 1,
        borderRadius: rounding.md,
        borderColor: colors.borderLow,
        backgroundColor: color,
        pointerEvents: 'none',
      }}
    />
  )
}
