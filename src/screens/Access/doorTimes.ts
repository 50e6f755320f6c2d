import { TZDateMini } from '@date-fns/tz/date/mini'
import { tzOffset } from '@date-fns/tz/tzOffset'
import { lightFormat } from 'date-fns'
import type { Timezone } from '../../hooks/useTimezone'
import { getTimeObject, lastingDay } from '../../utils/dates'

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/** The clock at the doors, where the hours of every code count: the resident may be travelling. */
export const getDoorClock = (timezone: Timezone) => (timezone ? TZDateMini.tz(timezone) : new Date())

/**
 * When the clock at the doors shows the time on the day, which is one of the phone's calendar and brings its seconds along. As
 * on the phone, an hour that comes twice counts as its first, and one that is left out as the hour after it.
 *
 * `TZDateMini` takes its way through the phone's time zone: it can be an hour off when the clocks change in both places.
 */
export function toMoment(day: Date, time: string, timezone: Timezone) {
  const [hours, minutes] = getTimeObject(time)
  const shown = new Date(day)
  shown.setHours(hours, minutes)
  if (!timezone) return shown

  const [year, month, date] = [day.getFullYear(), day.getMonth(), day.getDate()]
  const inUtc = Date.UTC(year, month, date, hours, minutes, day.getSeconds(), day.getMilliseconds())
  const getOffset = (moment: number) => tzOffset(timezone, new Date(moment)) * MINUTE
  const isRight = (moment: number) => moment + getOffset(moment) === inUtc
  // By the clock as it goes before a change on that day, and after.
  const before = inUtc - getOffset(inUtc - DAY)
  const after = inUtc - getOffset(inUtc + DAY)
  return new Date(isRight(after) && !isRight(before) ? after : before)
}

/** What the clock at the doors shows at that moment: `toMoment` leads back. */
export function toDayAndTime(moment: Date, timezone: Timezone) {
  const there = timezone ? new TZDateMini(moment.getTime(), timezone) : moment
  const day = lastingDay(there)
  day.setSeconds(there.getSeconds(), there.getMilliseconds())
  return { day, time: lightFormat(there, 'HH:mm:ss') }
}
