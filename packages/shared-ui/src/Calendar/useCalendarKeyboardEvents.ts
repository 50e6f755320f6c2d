import { getDayByKey, type CalendarKeyEvent, type CalendarSelection } from '@habitra/hooks'
import { handleCalendarDatePress, isDayInvalid, type DayBounds, type WeekDayIndex } from '@habitra/utils'
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths'
import { isSameMonth } from 'date-fns/isSameMonth'
import { startOfDay } from 'date-fns/startOfDay'
import { useState } from 'react'

interface KeyboardOptions extends CalendarSelection, DayBounds {
  startOfWeekDayIndex?: WeekDayIndex
  activeMonth: Date
  changeMonth: (count: number) => void
  onChangeDate: (first: Date, second?: Date) => void
}

/**
 * `focusedDate` is marked: today at first, then the day to which the keyboard has moved, until a day is selected.
 * `tabStop` is the one day of the month on show that the Tab key reaches; the other keys lead on from there.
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
}: KeyboardOptions) {
  const [today] = useState(() => startOfDay(new Date()))
  const [focusedDate, setFocusedDate] = useState(selectedDate ? undefined : today)

  const selectedTime = selectedDate?.getTime()
  const [followedTime, setFollowedTime] = useState(selectedTime)
  if (selectedTime !== followedTime) {
    setFollowedTime(selectedTime)
    if (selectedDate) setFocusedDate(undefined)
  }

  const candidates = [focusedDate, selectedDate, selectedDateEnd, selectedDateStart, today]
  const tabStop = startOfDay(candidates.find((date) => date && isSameMonth(date, activeMonth)) ?? activeMonth)

  const handleKeyDown = (event: CalendarKeyEvent) => {
    const day = getDayByKey(tabStop, event, startOfWeekDayIndex)
    if (day) {
      changeMonth(differenceInCalendarMonths(day, activeMonth))
      setFocusedDate(day)
    }
    // Enter presses the day by itself.
    if (event.key === ' ') {
      const [isDisabled] = isDayInvalid(tabStop, bounds)
      const selection = handleCalendarDatePress({ date: tabStop, selectedDateStart, selectedDateEnd, isDisabled })
      if (selection) onChangeDate(...selection)
    }
    if (day || event.key === ' ') event.preventDefault() // The page would scroll.
  }

  return { focusedDate, tabStop, handleKeyDown }
}
