/*
 * Keeps the delay chosen in a picker and shows it as JSON.
 */
import { Picker, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

const options = [0, 5, 10, 30].map((minutes) => ({ label: `${minutes} minutes`, value: minutes }))

export default function DelayPicker() {
  // Starts undefined because 0 is a real option; JSON.stringify then returns undefined and the
  // line stays empty.
  const [delay, setDelay] = useState<number>()
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <Picker aria-label="Delay" options={options} value={delay} onValueChange={setDelay} />
      <Typography role="status">{JSON.stringify(delay)}</Typography>
    </View>
  )
}
