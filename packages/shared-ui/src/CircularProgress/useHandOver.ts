import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'

/** First the label leaves, then the icon comes; back they change places together. */
export function useHandOver(isComplete: boolean, hasIcon: boolean) {
  const icon = useSharedValue(0)
  const label = useSharedValue(1)

  useEffect(() => {
    const spring = { overshootClamping: true }
    if (isComplete && hasIcon) {
      const showIcon = (finished?: boolean) => {
        'worklet'
        if (finished) icon.set(withSpring(1, spring))
      }
      label.set(withSpring(0, spring, showIcon))
    } else {
      icon.set(withSpring(0, spring))
      label.set(withSpring(1, spring))
    }
  }, [icon, label, isComplete, hasIcon])

  const iconStyle = useAnimatedStyle(() => ({
    opacity: icon.get(),
    transform: [{ translateY: 4 - 4 * icon.get() }, { scale: 0.7 + 0.3 * icon.get() }],
  }))
  const labelStyle = useAnimatedStyle(() => ({
    opacity: label.get(),
    transform: [{ translateY: 4 * label.get() - 4 }],
  }))
  return { iconStyle, labelStyle }
}
