/*
 * Shows a calendar for one day and another for a range, and writes what they report to a common
 * status line.
 */
import { Calendar, CalendarRange, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'

/** The days of one December can be chosen, all but the last. */
const bounds = { minDate: new Date(2026, 11, 1), maxDate: new Date(2026, 11, 30) }

export default function Calendars() {
  const [day, setDay] = useState<Date>()
  // Spread into the line below, the empty list adds nothing at first, not even a dash.
  const [range, setRange] = useState<[Date?, Date?]>([])
  // A missing date becomes a dash: no day with a range gives "–, Mon Dec 28 2026, Tue Jan 05
  // 2027".
  const days = [day, ...range].map((date) => date?.toDateString() ?? '–')
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Calendar border testID="day" {...bounds} selectedDate={day} onChangeDate={setDay} />
      <CalendarRange
        testID="range"
        selectedDateStart={range[0]}
        selectedDateEnd={range[1]}
        onChangeDate={(...ends) => setRange(ends)}
      />
      <Typography role="status">{days.join(', ')}</Typography>
    </ScrollView>
  )
}
