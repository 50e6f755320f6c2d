import { startOfToday } from 'date-fns'
import { useSyncExternalStore } from 'react'

/** When this day began, by the phone's clock. Another day is drawn within a minute. */
export const useToday = () => useSyncExternalStore(everyMinute, () => startOfToday().getTime())

function everyMinute(onMinute: () => void) {
  const timer = setInterval(onMinute, 60_000)
  return () => clearInterval(timer)
}
