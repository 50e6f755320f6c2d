/*
 * Wraps `RadioPressable` with the padding and the dimmed look of a disabled item.
 */
import { RadioPressable, useTheme, type RadioPressableProps } from '@habitra/shared-ui'

interface RatingPressableProps extends Omit<RadioPressableProps, 'aria-label' | 'onSelected'> {
  label: string
  onPress: () => void
}

/** One item of a rating. */
export function RatingPressable({ label, onPress, style, ...props }: RatingPressableProps) {
  // The caller's `style` comes last and wins, which lets `Rating` lay half-width areas over an
  // item.
  const { spacing } = useTheme()
  return (
    <RadioPressable
      accessible={!props.disabled}
      aria-label={label}
      onSelected={onPress}
      {...props}
      style={[{ paddingVertical: spacing.xs, opacity: props.disabled ? 0.6 : 1 }, style]}
    />
  )
}
