import { useSyncExternalStore } from 'react'
import type { AccessItem } from '../../utils/accessItems'
import { getTiming } from './timing'

/** What a rule says of a code at this moment; asked every second, drawn when the answer changes. */
export const useLiveAccess = <Answer extends string | boolean | undefined>(read: () => Answer) =>
  useSyncExternalStore(everySecond, read)

export const useAccessTiming = (item: AccessItem) => useLiveAccess(() => getTiming(item))

function everySecond(onSecond: () => void) {
  const timer = setInterval(onSecond, 1000)
  return () => clearInterval(timer)
}
