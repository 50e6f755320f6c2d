import { Pressable, useTheme } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import type { ViewStyle } from 'react-native'

interface WidgetCardButtonProps extends PropsWithChildren {
  width: number
  onPress: () => void
  style?: ViewStyle
}

/** One card of a widget's row, which opens what it shows. */
export function WidgetCardButton({ width, onPress, style, children }: WidgetCardButtonProps) {
  const { colorByMode, rounding, spacing } = useTheme()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={{
        width,
        gap: spacing.xxs,
        padding: spacing.sm,
        borderRadius: rounding.lg,
        backgroundColor: colorByMode('gray075', 'gray925'),
        ...style,
      }}
    >
      {children}
    </Pressable>
  )
}
