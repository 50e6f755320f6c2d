import { useTheme } from '@habitra/tokens'
import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'
import { useTextScaling } from './TextScalingConfig'
import { useTextProps, type TextStyleName } from './useTextProps'

export type AnimatedTextProps = Omit<ComponentProps<typeof Animated.Text>, 'ref'> & TextStyleName

/** A text whose style an animation drives. */
export function AnimatedText({ type, variation, style, ...props }: AnimatedTextProps) {
  const { colors } = useTheme()
  const { textStyles, ...accessibility } = useTextProps({ type, variation })
  return (
    <Animated.Text
      {...useTextScaling()}
      {...accessibility}
      {...props}
      style={[{ color: colors.textTitle }, textStyles, style]}
    />
  )
}
