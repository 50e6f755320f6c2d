import {
  useCalendarItems,
  useCalendarMonth,
  useCalendarYear,
  useWebEvent,
  type CalendarSelection,
} from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { DayBounds, WeekDayIndex } from '@habitra/utils'
import type { Locale } from 'date-fns'
import { isSameDay } from 'date-fns/isSameDay'
import { useEffect, useRef, type Ref } from 'react'
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CalendarCell } from './CalendarCell'
import { CalendarHeader, type CalendarHandle } from './CalendarHeader'
import { CalendarRow } from './CalendarRow'
import { CalendarWeekDays } from './CalendarWeekDays'
import { useCalendarKeyboardEvents } from './useCalendarKeyboardEvents'
import { useDateLocale } from './useDateLocale'

interface CalendarMonthProps extends CalendarSelection, DayBounds {
  ref?: Ref<CalendarHandle>
  name?: string
  locale?: Locale
  onChangeDate: (first: Date, second?: Date) => void
  today?: Date
  startOfWeekDayIndex?: WeekDayIndex
  /** Whether today and the keyboard's day have a ring. */
  hasMark?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** What both calendars are: a month with its steppers and six weeks of days. */
export function CalendarMonth({
  ref,
  name,
  locale,
  today,
  startOfWeekDayIndex = 0,
  hasMark = false,
  testID,
  style,
  ...days
}: CalendarMonthProps) {
  const { spacing } = useTheme()
  const ownLocale = useDateLocale()
  const names = { locale: locale ?? ownLocale }
  const { selectedDate, selectedDateStart, selectedDateEnd } = days
  const month = useCalendarMonth({ selectedDate, selectedDateStart, selectedDateEnd, today, ...names })
  const { activeMonth, changeMonth, monthName, prevMonth, nextMonth } = month
  const { yearName, prevYear, nextYear } = useCalendarYear({ activeMonth, changeMonth, ...names })
  const { weeks, weekDayNames } = useCalendarItems({ activeMonth, startOfWeekDayIndex, formatStr: 'E', ...names })
  const keyboard = useCalendarKeyboardEvents({ ...days, today, startOfWeekDayIndex, activeMonth, changeMonth })
  const { focusedDate, tabStop, handleKeyDown } = keyboard

  const grid = useRef<View>(null)
  useWebEvent(grid, 'keydown', handleKeyDown)
  const tabStopTime = tabStop.getTime()
  useEffect(() => keepFocus(grid.current), [tabStopTime])

  return (
    <View testID={testID} style={[styles.month, { gap: spacing.sm }, style]}>
      <CalendarHeader
        ref={ref}
        calendarLabelID={name && `${name}-calendar-label`}
        {...{ monthName, yearName, prevMonth, nextMonth, prevYear, nextYear }}
      />
      <CalendarWeekDays names={weekDayNames} />
      <View ref={grid} role="grid" aria-label={`${monthName} ${yearName}`} style={{ width: '100%' }}>
        {weeks.map((week, row) => (
          <CalendarRow key={row}>
            {week.map((date, column) => (
              <CalendarCell
                key={column}
                {...days}
                date={date}
                month={activeMonth}
                focusedDate={hasMark ? focusedDate : undefined}
                isTabStop={isSameDay(date, tabStop)}
                style={row > 0 && { marginTop: spacing.sm }}
              />
            ))}
          </CalendarRow>
        ))}
      </View>
    </View>
  )
}

/** The keyboard's focus moves on to the tab stop, unless it is elsewhere. */
function keepFocus(grid: unknown) {
  if (Platform.OS !== 'web' || !(grid instanceof HTMLElement) || !grid.contains(document.activeElement)) return
  grid.querySelector<HTMLElement>('[tabindex="0"]')?.focus()
}

/** Days stay close enough together to be read as weeks in a wide window. */
const styles = StyleSheet.create({
  month: { width: '100%', maxWidth: 480, alignSelf: 'center', alignItems: 'center' },
})
