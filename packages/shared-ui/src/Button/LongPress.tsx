import { useTheme } from '@habitra/tokens'
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import type { ButtonColor } from './buttonStyles'

interface LongPressProps {
  dotSize: number
  scale: SharedValue<number>
  color?: ButtonColor
}

/** The dot that fills a button while it is held; invisible at rest. */
export function LongPress({ dotSize, scale, color = 'primary' }: LongPressProps) {
  const { colors } = useTheme()
  const growth = useAnimatedStyle(() => ({
    opacity: interpolate(scale.get(), [2, 20, 100], [0, 0.5, 1], Extrapolation.CLAMP),
    transform: [{ scale: scale.get() }],
  }))
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          top: '50%',
          left: '50%',
          width: dotSize,
          height: dotSize,
          marginTop: -dotSize / 2,
          marginLeft: -dotSize / 2,
          borderRadius: dotSize / 2,
          backgroundColor:
            color === 'destructive' ? colors.buttonLongPressTransitionError : colors.buttonLongPressTransition,
        },
        growth,
      ]}
    />
  )
}
