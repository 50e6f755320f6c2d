import { useEffect } from 'react'
import { useSharedValue, withSpring } from 'react-native-reanimated'

/** The first drawing stands still, each later target is sprung to. */
export function useSpringTo(target: number) {
  const value = useSharedValue(target)
  useEffect(() => {
    value.set(withSpring(target, { overshootClamping: true }))
  }, [value, target])
  return value
}
