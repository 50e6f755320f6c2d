import { otherwise } from '@habitra/utils'
import type { AccessItem, AccessTiming } from '../../utils/accessItems'
import { getDayFromStr } from '../../utils/weekdays'

type Timed = Pick<AccessItem, 'activationType' | 'startAt' | 'endAt' | 'repeatOn'>

/** At this moment, by the door's clock. A kind of code that this version doesn't know has no timing. */
export function getTiming(item: Timed, now = new Date()): AccessTiming | undefined {
  switch (item.activationType) {
    case 'permanent':
      return 'until_revoked'
    // Delivery codes count until the platform takes them off its list.
    case 'delivery':
      return 'until_time'
    case 'recurring':
      return isInsideRecurringTime(now, item) ? 'until_time' : 'at_time'
    case 'temporary':
      if (inFuture(item.startAt)) return 'at_time'
      return inPast(item.endAt) ? 'expired' : 'until_time'
    default:
      return otherwise(item.activationType, undefined)
  }
}

/** False for a missing or unreadable date. */
export const inFuture = (text: string | undefined) => Date.now() < Date.parse(text ?? '')
export const inPast = (text: string | undefined) => Date.now() >= Date.parse(text ?? '')

/**
 * On the code's days from its first minute to the end of its last, in the date's own time zone. Asked every second for each
 * guest: dates made of those hours would each ask the phone for the time zone's clock a dozen times.
 */
export function isInsideRecurringTime(date: Date, { startAt, endAt, repeatOn = [] }: Omit<Timed, 'activationType'>) {
  const now = date.getHours() * 60 + date.getMinutes()
  const isOnDay = repeatOn.some((weekday) => getDayFromStr(weekday) === date.getDay())
  return isOnDay && getMinute(startAt) <= now && now <= getMinute(endAt)
}

/** Of the day. NaN, which is neither before nor after another, for a time that can't be read. */
function getMinute(time: string | undefined) {
  const [hours = NaN, minutes = NaN] = (time || '00:00:00').split(':').map(Number)
  return hours * 60 + minutes
}
