/*
 * Shows two analog clocks that differ in whether they count the whole day. Each keeps its own time
 * together with the hand being set, and its button leads back from the minutes to the hours.
 */
import { AnalogClock, Button, HStack, Typography, type ClockChange } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

export default () => (
  <ScrollView contentContainerStyle={{ padding: 24, gap: 32, alignItems: 'center' }}>
    <Clock testID="half-day" />
    <Clock testID="whole-day" is24Hour />
  </ScrollView>
)

function Clock({ testID, is24Hour }: { testID: string; is24Hour?: boolean }) {
  const [{ focused = 'hours', ...time }, setTime] = useState<ClockChange>({ hours: 15, minutes: 20 })
  // The current hand goes in first, so a change without one keeps it and a change that names one
  // replaces it.
  const update = (change: ClockChange) => setTime({ focused, ...change })
  return (
    <View testID={testID} style={{ gap: 16, alignItems: 'center' }}>
      <Typography role="status">{`${time.hours}:${time.minutes}`}</Typography>
      <AnalogClock {...time} focused={focused} is24Hour={is24Hour} onChange={update} />
      <HStack>
        <Button size="small" onPress={() => update({ ...time, focused: 'hours' })}>
          Hours
        </Button>
      </HStack>
    </View>
  )
}
