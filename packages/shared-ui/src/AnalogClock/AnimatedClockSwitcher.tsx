import { useEffect, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import type { ClockType } from './geometry'

interface SwitcherProps {
  focused: ClockType
  hours: ReactNode
  minutes: ReactNode
}

/** Fades from one dial's numbers to the other's. */
export function AnimatedClockSwitcher({ focused, hours, minutes }: SwitcherProps) {
  const target = focused === 'hours' ? 1 : 0
  const progress = useSharedValue(target)
  useEffect(() => progress.set(withTiming(target, { duration: 250 })), [progress, target])

  const hoursStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.95 + 0.05 * progress.get() }],
  }))
  const minutesStyle = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    transform: [{ scale: 1 - 0.05 * progress.get() }],
  }))
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, hoursStyle]}>{hours}</Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, minutesStyle]}>{minutes}</Animated.View>
    </>
  )
}
