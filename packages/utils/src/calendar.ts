import { addDays } from 'date-fns/addDays'
import { isSameDay } from 'date-fns/isSameDay'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfMonth } from 'date-fns/startOfMonth'

/** 0 is Sunday. */
export type WeekDayIndex = 0 | 1 | 2 | 3 | 4 | 5 | 6

/** Which days of a calendar may be chosen. */
export type DayBounds = {
  filterDate?: (day: Date) => boolean
  includeDates?: readonly Date[]
  excludeDates?: readonly Date[]
  minDate?: Date
  maxDate?: Date
}

export type InvalidDayReason = 'filter' | 'include' | 'exclude' | 'minMax' | 'min' | 'max'

export type DateSelection = [first: Date, second?: Date]

const typedFormats: Record<string, { separator: string; lengths: number[] }> = {
  'yyyy-MM-dd': { separator: '-', lengths: [4, 2, 2] },
  'MM/dd/yyyy': { separator: '/', lengths: [2, 2, 4] },
}

/**
 * Lays out the digits typed so far. A separator typed behind the first digit of a month or day ends it: "2/" reads "02". Throws
 * for a format other than "yyyy-MM-dd" and "MM/dd/yyyy".
 */
export function dateStringAsYouType(text: string, format: string): string {
  const typed = typedFormats[format]
  if (!typed) throw new Error('invalid format')
  let rest = text.replace(/\D/g, '')
  const parts = typed.lengths.map((length) => {
    const part = rest.slice(0, length)
    rest = rest.slice(length)
    const isEnded = part.length === 1 && length === 2 && !rest && /[1-9][/. -]$/.test(text)
    return isEnded ? `0${part}` : part
  })
  return parts.filter(Boolean).join(typed.separator)
}

/** The first day of the month with this index (0 is January) in the date's year, or of the date's own month. */
export const getActiveMonth = (monthIndex?: number, date = new Date()): Date =>
  monthIndex === undefined ? startOfMonth(date) : new Date(date.getFullYear(), monthIndex, 1)

/** Six whole weeks that hold the month. */
export function getCalendarDays({
  activeMonth,
  startOfWeekDayIndex,
}: {
  activeMonth: Date
  startOfWeekDayIndex: WeekDayIndex
}): Date[] {
  const daysBefore = (activeMonth.getDay() - startOfWeekDayIndex + 7) % 7
  return Array.from({ length: 42 }, (_, index) => startOfDay(addDays(activeMonth, index - daysBefore)))
}

/** The selection after a press on a day, the earlier date first; nothing when the selection stays. */
export function handleCalendarDatePress({
  date,
  selectedDateStart: start,
  selectedDateEnd: end,
  isDisabled,
}: {
  date: Date
  selectedDateStart?: Date
  selectedDateEnd?: Date
  isDisabled?: boolean
}): DateSelection | undefined {
  if (isDisabled) return undefined
  if (!start) return end ? undefined : [date]
  if (end) return [date, undefined]
  return date < start ? [date, start] : [start, date]
}

export function isDayInvalid(
  day: Date,
  { filterDate, includeDates, excludeDates, minDate, maxDate }: DayBounds,
): [invalid: boolean, reason?: InvalidDayReason] {
  const isThisDay = (date: Date) => isSameDay(date, day)
  if (filterDate && !filterDate(day)) return [true, 'filter']
  if (includeDates && !includeDates.some(isThisDay)) return [true, 'include']
  if (excludeDates?.some(isThisDay)) return [true, 'exclude']
  const isEarly = minDate !== undefined && day < startOfDay(minDate)
  const isLate = maxDate !== undefined && day > startOfDay(maxDate)
  if (!isEarly && !isLate) return [false]
  if (minDate && maxDate) return [true, 'minMax']
  return [true, isEarly ? 'min' : 'max']
}
