import { clamp } from 'date-fns'

/**
 * The date's day in the phone's calendar, at a moment at which it is the same day from Hawaii to New Zealand: a form holds it
 * while the phone travels on.
 */
export function lastingDay(date: Date) {
  const day = [date.getFullYear(), date.getMonth(), date.getDate()] as const
  // Beyond these two it would be another day: there the nearest hour of the day itself is taken.
  return clamp(new Date(Date.UTC(...day, 10)), { start: new Date(...day), end: new Date(...day, 23) })
}
