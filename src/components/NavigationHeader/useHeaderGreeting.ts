import { useInterval } from '@habitra/hooks'
import { useState } from 'react'
import { localeStrings } from './strings'

const MINUTE = 60_000

/** Greets by the hour of the day. */
export function useHeaderGreeting() {
  const [hour, setHour] = useState(getHour)
  useInterval(() => setHour(getHour()), MINUTE)
  if (hour >= 17) return localeStrings.good_evening
  return hour >= 12 ? localeStrings.good_afternoon : localeStrings.good_morning
}

const getHour = () => new Date().getHours()
