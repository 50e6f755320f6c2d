import { format } from 'date-fns'

/** A time of the platform, "18:30:00", in the 12-hour form of both languages; "" for anything else. */
export function formatApiTime(text: string, pattern = 'h:mm a') {
  const [, hours, minutes, seconds] = /^(\d{1,2}):(\d{1,2}):(\d{1,2})$/.exec(text) ?? []
  const [hour, minute] = [Number(hours), Number(minutes)]
  if (!(hour < 24 && minute < 60 && Number(seconds) < 60)) return ''
  // On a day without a change of the clocks, which would move a time that doesn't exist today.
  return format(new Date(2000, 0, 1, hour, minute), pattern)
}
