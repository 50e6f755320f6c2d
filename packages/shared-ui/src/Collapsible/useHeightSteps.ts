import { useEffect } from 'react'
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface HeightSteps {
  /** The place in `heights` at which the area is to stand. */
  step: number
  /** Absent until the content is measured; until then nothing shows. */
  heights?: readonly number[]
  /** Below the area, one for each height. */
  margins: readonly number[]
  /** Milliseconds. */
  duration: number
}

/** The style of an area that opens and closes over its content. */
export function useHeightSteps({ step, heights, margins, duration }: HeightSteps) {
  const position = useSharedValue(step)
  useEffect(() => {
    position.set(withTiming(step, { duration, easing: Easing.out(Easing.ease) }))
  }, [position, step, duration])
  const steps = heights?.map((_height, index) => index)
  return useAnimatedStyle(() => {
    if (!heights || !steps) return { opacity: 0 }
    return {
      opacity: 1,
      height: interpolate(position.get(), steps, heights),
      marginBottom: interpolate(position.get(), steps, margins),
    }
  })
}
