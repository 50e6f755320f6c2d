import { useInterval } from '@habitra/hooks'
import { useFocusEffect } from '@react-navigation/native'
import { useReducer } from 'react'
import { useOnAppToForeground } from './useOnAppToForeground'

/**
 * The time in milliseconds, true as soon as the resident comes to the screen or back to the app, and to the minute while
 * the screen stays open, on a tablet perhaps for days.
 */
export function useFrontTime() {
  const [time, renew] = useReducer(() => Date.now(), undefined, Date.now)
  useFocusEffect(renew)
  useOnAppToForeground(renew)
  useInterval(renew, 60_000)
  return time
}
