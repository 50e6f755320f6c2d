import { padNumber } from '@habitra/utils'
import type { AmenityScheduleHours } from '../../utils/amenities'

/** Days in a row that are open from and until the same time; without times they are closed. */
export interface OpenDays {
  /** 0 is Sunday. `to` may be an earlier number: from Saturday to Sunday. */
  from: number
  to: number
  start_time: string | null
  end_time: string | null
}

type TimeRange = Pick<OpenDays, 'start_time' | 'end_time'>

const closed: TimeRange = { start_time: null, end_time: null }

/** The days of a week with the same hours in one entry each, also across the end of the week. */
export function groupConsecutiveSchedules(schedules: readonly AmenityScheduleHours[], { weekStartsOn = 0 } = {}) {
  const hours: TimeRange[] = Array.from({ length: 7 }, () => closed)
  for (const { days, start_time, end_time } of schedules) {
    if (!start_time || !end_time || start_time === end_time) continue
    for (const day of days) hours[day] = { start_time, end_time: roundEndTime(end_time) }
  }

  const runs: OpenDays[] = []
  for (let offset = 0; offset < 7; offset++) {
    const day = (weekStartsOn + offset) % 7
    const range = hours[day] ?? closed
    const last = runs.at(-1)
    if (last && isSameTimeRange(last, range)) last.to = day
    else runs.push({ from: day, to: day, ...range })
  }

  const [first, last] = [runs[0], runs.at(-1)]
  if (!first || !last || first === last || !isSameTimeRange(first, last)) return runs
  return [{ ...first, from: last.from }, ...runs.slice(1, -1)]
}

export const isSameTimeRange = (one: TimeRange, other: TimeRange) =>
  one.start_time === other.start_time && one.end_time === other.end_time

/** A day that ends at 17:59, or at 17:59:59, ends at 18:00 for whoever reads it. */
export function roundEndTime(time: string) {
  const [hours = 0, minutes = 0, seconds] = time.split(':').map(Number)
  if (seconds === 0 || (seconds === undefined && minutes !== 59)) return time
  const isAlmostFull = minutes === 59
  return [(hours + (isAlmostFull ? 1 : 0)) % 24, isAlmostFull ? 0 : minutes, 0].map((part) => padNumber(part)).join(':')
}
