/*
 * Puts a calendar for one day or for a span into a padded box that scrolls when there is too
 * little height. Neither control keeps a selection: `value` goes in, and a change goes straight to
 * `onChange`. The definition's calendar props are spread last and so override what is set here.
 */
import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'
import { Calendar, CalendarRange } from '../Calendar'
import type { DateFilterDef, DateRangeFilterDef, FilterControlProps } from './types'

export const FilterControlDate = ({ value, onChange, filterDef }: FilterControlProps<Date, DateFilterDef>) => (
  <CalendarSpace>
    <Calendar name="date" selectedDate={value} onChangeDate={onChange} {...filterDef.calendarProps} />
  </CalendarSpace>
)

/**
 * Either end may be missing: `[start, undefined]` has no end yet, and `[]` has no dates at all.
 */
export type DateRange = [start?: Date, end?: Date]

export function FilterControlDateRange({
  value,
  onChange,
  filterDef,
}: FilterControlProps<DateRange, DateRangeFilterDef>) {
  // A filter that isn't set has no value, and then both ends are undefined.
  const [start, end] = value ?? []
  return (
    <CalendarSpace>
      <CalendarRange
        name="date-range"
        selectedDateStart={start}
        selectedDateEnd={end}
        onChangeDate={(first, second) => onChange([first, second])}
        {...filterDef.calendarRangeProps}
      />
    </CalendarSpace>
  )
}

/** A phone on its side is lower than a month. */
function CalendarSpace({ children }: PropsWithChildren) {
  const { spacing } = useTheme()
  return (
    <ScrollView style={{ flexGrow: 0 }} contentContainerStyle={{ padding: spacing.md }}>
      {children}
    </ScrollView>
  )
}
