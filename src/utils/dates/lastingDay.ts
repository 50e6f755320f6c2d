/**
 * The date's day in the phone's calendar, at an hour at which it is the same day from Hawaii to New Zealand: a form holds it
 * while the phone travels on.
 */
export function lastingDay(date: Date) {
  const day = new Date(date.getFullYear(), date.getMonth(), date.getDate())
  const hour = Math.ceil(10 - day.getTimezoneOffset() / 60)
  day.setHours(Math.min(Math.max(hour, 0), 23))
  return day
}
