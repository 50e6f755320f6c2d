import { useTheme } from '@habitra/tokens'
import type { DimensionValue } from 'react-native'
import { RadioPressable, type RadioPressableProps } from '../Radio'

interface RadioCardProps extends RadioPressableProps {
  look: { border: string; background: string }
  width?: DimensionValue
}

/** The frame of every card that is a choice. */
export function RadioCard({ look, width, style, ...radio }: RadioCardProps) {
  const { rounding, spacing } = useTheme()
  return (
    <RadioPressable
      {...radio}
      style={[
        {
          width,
          paddingVertical: spacing.sm,
          paddingHorizontal: spacing.md,
          borderWidth: 1,
          borderRadius: rounding.md,
          borderColor: look.border,
          backgroundColor: look.background,
        },
        style,
      ]}
    />
  )
}
