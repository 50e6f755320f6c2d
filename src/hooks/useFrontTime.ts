import { useInterval } from '@habitra/hooks'
import { useFocusEffect } from '@react-navigation/native'
import { useReducer } from 'react'

const MINUTE = 60_000

/** The time in milliseconds: that at which the screen came to the front, and from then on each minute's. */
export function useFrontTime() {
  const [time, renew] = useReducer(() => Date.now(), undefined, Date.now)
  useFocusEffect(renew)
  useInterval(renew, MINUTE)
  return time
}
