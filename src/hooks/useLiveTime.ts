import { startOfMinute } from 'date-fns'
import { useSyncExternalStore } from 'react'
import { everyMinute } from './clock'
import { useFrontTime } from './useFrontTime'

/** The time in milliseconds, to the minute also on a screen that stays open, as on a tablet on the wall. */
export function useLiveTime() {
  const minute = useSyncExternalStore(everyMinute, () => startOfMinute(Date.now()).getTime())
  return Math.max(useFrontTime(), minute)
}
