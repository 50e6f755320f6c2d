import { getWeekDayNamesAbbr } from '@habitra/formatters'
import {
  getCalendarDays,
  handleCalendarDatePress,
  isDayInvalid,
  type DayBounds,
  type WeekDayIndex,
} from '@habitra/utils'
import type { Locale } from 'date-fns'
import { addDays } from 'date-fns/addDays'
import { addMonths } from 'date-fns/addMonths'
import { addYears } from 'date-fns/addYears'
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths'
import { endOfWeek } from 'date-fns/endOfWeek'
import { format } from 'date-fns/format'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfMonth } from 'date-fns/startOfMonth'
import { startOfWeek } from 'date-fns/startOfWeek'
import { startOfYear } from 'date-fns/startOfYear'
import { useState } from 'react'

export type CalendarSelection = { selectedDate?: Date; selectedDateStart?: Date; selectedDateEnd?: Date }

/** The month that a changed selection brings into view; nothing when the month on show stays. */
function getMonthToShow({ selectedDate, selectedDateStart: start, selectedDateEnd: end }: CalendarSelection) {
  const reference = selectedDate ?? start
  if (start && end && reference) {
    if (end.getMonth() !== reference.getMonth()) return startOfMonth(end)
    if (start.getMonth() !== reference.getMonth()) return startOfMonth(start)
  }
  if (start && !end) return startOfMonth(start)
  return selectedDate && startOfMonth(selectedDate)
}

const getTimes = ({ selectedDate, selectedDateStart, selectedDateEnd }: CalendarSelection) =>
  [selectedDate, selectedDateStart, selectedDateEnd].map((date) => date?.getTime()).join()

/** The month on show: it follows the selection and can be moved from there. */
export function useCalendarMonth({
  locale,
  formatStr = 'LLLL',
  today,
  ...selection
}: CalendarSelection & { locale?: Locale; formatStr?: string; today?: Date }) {
  const [activeMonth, setActiveMonth] = useState(
    () => getMonthToShow(selection) ?? startOfMonth(selection.selectedDateStart ?? today ?? new Date()),
  )

  const times = getTimes(selection)
  const [followedTimes, setFollowedTimes] = useState(times)
  if (times !== followedTimes) {
    setFollowedTimes(times)
    setActiveMonth(getMonthToShow(selection) ?? activeMonth)
  }

  const changeMonth = (count: number) => setActiveMonth((month) => addMonths(month, count))
  return {
    activeMonth,
    changeMonth,
    nextMonth: () => changeMonth(1),
    prevMonth: () => changeMonth(-1),
    monthName: format(activeMonth, formatStr, { locale }),
  }
}

export function useCalendarYear({
  activeMonth,
  changeMonth,
  locale,
}: {
  activeMonth: Date
  changeMonth: (count: number) => void
  locale?: Locale
}) {
  const changeYear = (count: number) => changeMonth(12 * count)
  return {
    activeYear: startOfYear(activeMonth),
    changeYear,
    nextYear: () => changeYear(1),
    prevYear: () => changeYear(-1),
    yearName: format(activeMonth, 'yyyy', { locale }),
  }
}

/** The six weeks of the month on show and the names above their columns. */
export function useCalendarItems({
  activeMonth,
  formatStr,
  startOfWeekDayIndex = 0,
  locale,
}: {
  activeMonth: Date
  formatStr?: string
  startOfWeekDayIndex?: WeekDayIndex
  locale?: Locale
}) {
  const days = getCalendarDays({ activeMonth, startOfWeekDayIndex })
  return {
    weeks: [0, 7, 14, 21, 28, 35].map((first) => days.slice(first, first + 7)),
    weekDayNames: getWeekDayNamesAbbr({ startOfWeekDayIndex, formatStr, locale }),
  }
}

export type CalendarKeyEvent = { key: string; shiftKey: boolean; preventDefault: () => void }

/** Where each key takes the marked day. */
const moves: Record<string, (day: Date, weekStartsOn: WeekDayIndex, withShift: boolean) => Date> = {
  ArrowUp: (day) => addDays(day, -7),
  ArrowDown: (day) => addDays(day, 7),
  ArrowLeft: (day) => addDays(day, -1),
  ArrowRight: (day) => addDays(day, 1),
  Home: (day, weekStartsOn) => startOfWeek(day, { weekStartsOn }),
  End: (day, weekStartsOn) => startOfDay(endOfWeek(day, { weekStartsOn })),
  PageUp: (day, _weekStartsOn, withShift) => (withShift ? addYears(day, -1) : addMonths(day, -1)),
  PageDown: (day, _weekStartsOn, withShift) => (withShift ? addYears(day, 1) : addMonths(day, 1)),
}

/** The day to which a key leads from this one; nothing for a key that moves no calendar. */
export const getDayByKey = (day: Date, { key, shiftKey }: CalendarKeyEvent, startOfWeekDayIndex: WeekDayIndex) =>
  moves[key]?.(day, startOfWeekDayIndex, shiftKey)

export interface CalendarKeyboardOptions extends CalendarSelection, DayBounds {
  startOfWeekDayIndex?: WeekDayIndex
  activeMonth: Date
  changeMonth: (count: number) => void
  onChangeDate: (first: Date, second?: Date) => void
}

/**
 * Moves a mark through the calendar by the keyboard and presses the marked day. For a calendar that takes the keys as a
 * whole: the days of the UI kit's `Calendar` are buttons, of which its own hook of this name lets the Tab key reach one.
 */
export function useCalendarKeyboardEvents({
  startOfWeekDayIndex = 0,
  activeMonth,
  changeMonth,
  onChangeDate,
  selectedDate,
  selectedDateStart,
  selectedDateEnd,
  ...bounds
}: CalendarKeyboardOptions) {
  const [focusedDate, setFocusedDate] = useState<Date>()

  const selectedTime = selectedDate?.getTime()
  const [followedTime, setFollowedTime] = useState(selectedTime)
  if (selectedTime !== followedTime) {
    setFollowedTime(selectedTime)
    setFocusedDate(undefined)
  }

  const handleKeyDown = (event: CalendarKeyEvent) => {
    if (event.key === ' ' || event.key in moves) event.preventDefault()
  }

  const handleKeyUp = (event: CalendarKeyEvent) => {
    const origin = focusedDate ?? selectedDate ?? selectedDateStart ?? activeMonth
    const [isDisabled] = isDayInvalid(origin, bounds)
    if (isDisabled) return
    const selection =
      focusedDate &&
      (event.key === 'Enter' || event.key === ' ') &&
      handleCalendarDatePress({ date: focusedDate, selectedDateStart, selectedDateEnd })
    if (selection) return onChangeDate(...selection)

    const day = getDayByKey(origin, event, startOfWeekDayIndex) ?? origin
    changeMonth(differenceInCalendarMonths(day, activeMonth))
    setFocusedDate(day)
  }

  return { handleKeyUp, handleKeyDown, focusedDate }
}
