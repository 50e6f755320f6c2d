import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedProps } from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { safeguardProgress } from './safeguardProgress'
import { useSpringTo } from './useSpringTo'

export interface CircularProgressBaseProps extends PropsWithChildren {
  /** Diameter. */
  size: number
  /** Per cent. */
  progress: number
  color?: string
  /** Of the ring below the progress. */
  circleColor?: string
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle)

/** A ring that fills clockwise from the top, around its content. */
export function CircularProgressBase({ size, progress, color, circleColor, children }: CircularProgressBaseProps) {
  const { colors } = useTheme()
  const percent = safeguardProgress(progress)
  const width = 0.05 * size
  const radius = size / 2 - width / 2
  const length = 2 * Math.PI * radius
  const offset = useSpringTo(length - (percent / 100) * length)
  const arc = useAnimatedProps(() => ({ strokeDashoffset: offset.get() }))
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' }
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <View style={{ position: 'absolute', top: 0, left: 0, transform: [{ rotate: '-90deg' }] }}>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={circleColor ?? colors.backgroundMuted} />
          {percent > 0 && (
            <AnimatedCircle
              {...circle}
              animatedProps={arc}
              stroke={color ?? colors.primary}
              strokeLinecap="round"
              strokeDasharray={[length, length]}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  )
}
