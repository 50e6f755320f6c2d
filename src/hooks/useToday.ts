import { startOfToday } from 'date-fns'
import { useSyncExternalStore } from 'react'
import { everyMinute } from './clock'

/** When this day began, by the phone's clock. Another day is drawn within a minute. */
export const useToday = () => useSyncExternalStore(everyMinute, () => startOfToday().getTime())
