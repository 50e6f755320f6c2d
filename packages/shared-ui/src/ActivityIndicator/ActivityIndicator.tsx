import { useTheme } from '@habitra/tokens'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'

interface ActivityIndicatorProps {
  size?: number
  color?: string
  /** Milliseconds of one turn. */
  duration?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A thin ring with a bead on it, turning while something loads. */
export function ActivityIndicator({ size = 32, color, duration = 1000, style, testID }: ActivityIndicatorProps) {
  const { colors } = useTheme()
  const fill = color ?? colors.primary
  return (
    <Animated.View
      testID={testID}
      style={[{ width: size, height: size }, turn, { animationDuration: duration }, style]}
    >
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Circle cx={12} cy={12} r={8.949} stroke={fill} strokeWidth={1.134} fill="none" />
        <Circle cx={12} cy={20.902} r={2.106} fill={fill} />
      </Svg>
    </Animated.View>
  )
}

const turn = {
  animationName: css.keyframes({
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  }),
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const
