import type { DayBounds } from '@habitra/utils'
import { CalendarMonth } from './CalendarMonth'

export interface CalendarRangeProps extends DayBounds {
  /** The header's test id is this name followed by "-calendar-label". */
  name?: string
  selectedDateStart?: Date
  selectedDateEnd?: Date
  /** The new start and end; a range that has only begun has no end. */
  onChangeDate: (first: Date, second?: Date) => void
  testID?: string
}

/** A month in which a first and a last day are chosen. What lies between them may hold days that can't be. */
export const CalendarRange = (props: CalendarRangeProps) => <CalendarMonth {...props} startOfWeekDayIndex={1} />
