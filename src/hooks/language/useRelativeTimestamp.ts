import { differenceInDays, min, parseISO } from 'date-fns'
import { useMemo, useSyncExternalStore } from 'react'
import { every } from '../clock'
import { useFormatDate } from './useFormatDate'

type Formatter = ReturnType<typeof useFormatDate>

/** How long ago an ISO time is; from three days on its date, and the time of day unless `dateOnly`. */
export function relativeTimestamp(
  timestamp: string | undefined,
  format: Formatter['format'],
  formatDistanceToNow: Formatter['formatDistanceToNow'],
  dateOnly: boolean,
) {
  if (!timestamp) return ''
  try {
    const now = new Date()
    // By a phone's clock that is slow, what has just happened is still to come.
    const time = min([parseISO(timestamp), now])
    if (differenceInDays(now, time) < 3) return formatDistanceToNow(time, true)
    return format(time, dateOnly ? 'PP' : 'PP, h:mm a')
  } catch {
    return '' // No time that can be read.
  }
}

/** `relativeTimestamp` in the app's language, looked at again every `refreshMs`. */
export function useRelativeTimestamp(timestamp: string | undefined, dateOnly = false, refreshMs = 10_000) {
  const { format, formatDistanceToNow } = useFormatDate()
  // React subscribes again for every new function.
  const subscribe = useMemo(() => every(refreshMs), [refreshMs])
  return useSyncExternalStore(subscribe, () => relativeTimestamp(timestamp, format, formatDistanceToNow, dateOnly))
}
