import { format, isValid, parse } from 'date-fns'

/** A time of the platform, "18:30:00", in the 12-hour form of both languages; "" for anything else. */
export function formatApiTime(text: string, pattern = 'h:mm a') {
  const time = parse(text, 'HH:mm:ss', new Date())
  return isValid(time) ? format(time, pattern) : ''
}
