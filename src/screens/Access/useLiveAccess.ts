import { TZDateMini } from '@date-fns/tz/date/mini'
import { useSyncExternalStore } from 'react'
import { everySecond } from '../../hooks/clock'
import { useTimezone } from '../../hooks/useTimezone'
import type { AccessItem } from '../../utils/accessItems'
import { getTiming } from './timing'

/** What a rule says of a code at this moment; asked every second, drawn when the answer changes. */
export const useLiveAccess = <Answer extends string | boolean | undefined>(read: () => Answer) =>
  useSyncExternalStore(everySecond, read)

export function useAccessTiming(item: AccessItem) {
  const getNow = useDoorClock([item])
  return useLiveAccess(() => getTiming(item, getNow()))
}

/**
 * Tells the time at the doors, where the hours of recurring codes count: the resident may be travelling. The phone's own
 * while the community's time zone isn't known.
 */
export function useDoorClock(items: readonly AccessItem[]) {
  const isAsked = items.some(({ activationType }) => activationType === 'recurring')
  const timezone = useTimezone(isAsked ? [] : undefined)
  return () => (timezone ? TZDateMini.tz(timezone) : new Date())
}
