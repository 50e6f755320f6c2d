import { startOfToday } from 'date-fns'
import { useSyncExternalStore } from 'react'

/** When this day began, by the phone's clock. Another day is drawn within a minute. */
export const useToday = () => useSyncExternalStore(everyMinute, () => startOfToday().getTime())

function everyMinute(onMinute: () => void) {
  onMinute() // What is drawn ahead may be opened on another day, and React doesn't look again by itself.
  const timer = setInterval(onMinute, 60_000)
  return () => clearInterval(timer)
}
