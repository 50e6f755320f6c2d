import { useSyncExternalStore } from 'react'
import { everyMinute } from '../../hooks/clock'
import { localeStrings } from './strings'

/** Greets by the hour of the day. */
export function useHeaderGreeting() {
  const hour = useSyncExternalStore(everyMinute, getHour)
  if (hour >= 17) return localeStrings.good_evening
  return hour >= 12 ? localeStrings.good_afternoon : localeStrings.good_morning
}

const getHour = () => new Date().getHours()
