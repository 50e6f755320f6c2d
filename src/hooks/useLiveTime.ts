import { useInterval } from '@habitra/hooks'
import { useReducer } from 'react'
import { useFrontTime } from './useFrontTime'

/** The time in milliseconds, true within a minute also on a screen that stays open, as on a tablet on the wall. */
export function useLiveTime() {
  const [time, renew] = useReducer(() => Date.now(), undefined, Date.now)
  useInterval(renew, 60_000)
  return Math.max(useFrontTime(), time)
}
