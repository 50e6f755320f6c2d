import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import type { AmenityAvailability } from '../../utils/amenities'
import { TestProviders } from '../../utils/testProviders'
import { ReservationFields } from './ReservationFields'
import { useReservationOptions } from './useReservationOptions'

const metrics = { frame: { x: 0, y: 0, width: 360, height: 740 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }

function Fields({ max_duration }: Pick<AmenityAvailability, 'max_duration'>) {
  const [availability] = useState(() => {
    const date_time = new Date(Date.now() + 86_400_000).toISOString()
    const time_blocks = [{ date: date_time.slice(0, 10), times: [{ date_time, available: true }] }]
    return { min_duration: 0, max_duration, interval: 30, timezone: 'UTC', time_blocks }
  })
  const options = useReservationOptions('pool', availability)
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <ReservationFields options={options} />
      </NavigationContainer>
    </SafeAreaProvider>
  )
}

test.each([
  ['offered', 30, 0],
  ['not offered for any length', 0, 1],
])('free time that is %s', (_how, max_duration, notes) => {
  render(<Fields max_duration={max_duration} />, { wrapper: TestProviders })
  expect(screen.queryAllByText('No times available at the moment.')).toHaveLength(notes)
})
