/*
 * Keeps a day and a time apart and writes both to one status line, where the outcome of each
 * picker can be read.
 */
import { DatepickerField, TimePickerField, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

/** The kit's own pickers, which open in dialogs. */
export default function Appointment() {
  const [day, setDay] = useState<Date>()
  // Holds text such as 13:05:00, not a Date like the day.
  const [time, setTime] = useState('')
  return (
    <View style={{ padding: 16 }}>
      <DatepickerField label="Day" value={day} onChangeDate={setDay} onClose={() => {}} />
      <TimePickerField label="Time" value={time} onChange={setTime} />
      <Typography role="status">{`${day?.toDateString() ?? '–'}, ${time}`}</Typography>
    </View>
  )
}
