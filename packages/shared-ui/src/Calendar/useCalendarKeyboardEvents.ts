import { getDayByKey, type CalendarKeyboardOptions, type CalendarKeyEvent } from '@habitra/hooks'
import { handleCalendarDatePress, isDayInvalid } from '@habitra/utils'
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths'
import { isSameMonth } from 'date-fns/isSameMonth'
import { startOfDay } from 'date-fns/startOfDay'
import { useState } from 'react'

/**
 * Moves the focus from day to day. For days that are buttons, which press themselves by Enter; `@habitra/hooks` has the hook
 * for a calendar that takes the keys as a whole.
 *
 * `focusedDate` is marked: today at first, then the day to which the keyboard has moved, until a day is selected.
 * `tabStop` is the one day of the month on show that the Tab key reaches; the other keys lead on from there.
 */
export function useCalendarKeyboardEvents({
  today: givenToday,
  startOfWeekDayIndex = 0,
  activeMonth,
  changeMonth,
  onChangeDate,
  selectedDate,
  selectedDateStart,
  selectedDateEnd,
  ...bounds
}: CalendarKeyboardOptions & { today?: Date }) {
  const [today] = useState(() => startOfDay(givenToday ?? new Date()))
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
