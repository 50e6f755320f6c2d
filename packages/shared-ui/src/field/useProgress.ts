import { useEffect } from 'react'
import { useSharedValue, withSpring } from 'react-native-reanimated'

/** Springs to 1 while `isOn` and to 0 while not, from `start` when the control first shows. */
export function useProgress(isOn: boolean, start = 0) {
  const progress = useSharedValue(start)
  useEffect(() => {
    progress.set(withSpring(isOn ? 1 : 0))
  }, [isOn, progress])
  return progress
}
