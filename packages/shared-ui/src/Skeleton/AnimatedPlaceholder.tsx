/*
 * Draws a view that fades in and out for as long as it is mounted, its pulse laid over the
 * caller's style, or a plain one if `isStill`.
 */
import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

export interface AnimatedPlaceholderProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>
  /** Doesn't pulse: for what stands where nobody looks. */
  isStill?: boolean
  testID?: string
}

/** Pulses where content will be. */
export const AnimatedPlaceholder = ({ style, isStill, ...props }: AnimatedPlaceholderProps) => (
  <Animated.View {...props} style={isStill ? style : [style, pulse]} />
)

/**
 * `alternate` plays every second round backwards: the opacity takes 600 ms up and 600 down,
 * without a jump at 1.
 */
const pulse = {
  animationName: css.keyframes({ from: { opacity: 0.4 }, to: { opacity: 1 } }),
  animationDuration: 600,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const
