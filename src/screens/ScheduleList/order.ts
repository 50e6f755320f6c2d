import type { TimeValue } from '@habitra/forms'
import type { ScheduleEvent } from '../../utils/automations'
import { convertTimeValueToMilitaryTime, formatApiTime } from '../../utils/dates'
import { convertDaysToNumbers, getDayOfWeek, localizedWeekday, type DayName } from '../../utils/weekdays'
import { localeStrings } from './strings'

const firstDayOf = ({ time_cause }: ScheduleEvent) =>
  Math.min(...convertDaysToNumbers(time_cause?.repeat_on ?? []).filter((day) => day !== undefined))

/** By the first day of the week on which each runs, then by time. Records without a day are left out. */
export const sortSchedules = (schedules: readonly ScheduleEvent[] = []) =>
  schedules
    .filter((schedule) => Number.isFinite(firstDayOf(schedule)))
    .sort((a, b) => firstDayOf(a) - firstDayOf(b) || (a.time_cause.time ?? '').localeCompare(b.time_cause.time ?? ''))

interface ConflictCheck {
  /** All schedules of the device. */
  schedules?: readonly ScheduleEvent[]
  /** Of the schedule in question, which has no conflict with itself. */
  id?: number
  repeat_on: readonly number[]
  time: TimeValue
}

/** Says on which days another schedule of the device runs at the same time; nothing where none does. */
export function getConflictingScheduleWarningTemp({ schedules = [], id, repeat_on, time }: ConflictCheck) {
  const text = convertTimeValueToMilitaryTime(time)
  const others = schedules.filter((schedule) => schedule.id !== id && schedule.time_cause?.time === text)
  const days = repeat_on.map(getDayOfWeek).filter((day) => others.some((other) => isOn(other, day)))
  if (!text || !days.length) return undefined
  const sentence = localeStrings[days.length > 1 ? 'conflicting_schedule_multiple' : 'conflicting_schedule_single']
  return localeStrings.formatString(sentence, addDaysSpacing(days), formatApiTime(text))
}

const isOn = ({ time_cause }: ScheduleEvent, day: DayName) => time_cause.repeat_on?.includes(day)

function addDaysSpacing(days: readonly DayName[]) {
  const names = days.map((day) => localizedWeekday[day])
  const last = names.pop() ?? ''
  if (!names.length) return last
  const { two_days, more_days, formatString } = localeStrings
  return formatString(names.length > 1 ? more_days : two_days, names.join(', '), last)
}
