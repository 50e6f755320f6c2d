import { useTheme } from '@habitra/tokens'
import type { DayBounds, WeekDayIndex } from '@habitra/utils'
import type { Locale } from 'date-fns'
import type { Ref } from 'react'
import type { CalendarHandle } from './CalendarHeader'
import { CalendarMonth } from './CalendarMonth'

export interface CalendarProps extends DayBounds {
  ref?: Ref<CalendarHandle>
  /** The header's test id is this name followed by "-calendar-label". */
  name?: string
  /** Of the names on show; as a rule they are in the language of the app. */
  locale?: Locale
  /** Where the days are those of another place than the phone's. */
  today?: Date
  selectedDate?: Date
  onChangeDate: (day: Date) => void
  /** Of the first column: 0 is Sunday. */
  startOfWeekDayIndex?: WeekDayIndex
  border?: boolean
  testID?: string
}

/** A month in which one day is chosen. Until one is, today has a ring. */
export function Calendar({ border = false, ...props }: CalendarProps) {
  const { colors, rounding, spacing } = useTheme()
  const frame = { borderWidth: 1, borderColor: colors.strokeLow, borderRadius: rounding.md, padding: spacing.md }
  return <CalendarMonth {...props} hasMark style={border && frame} />
}
