import { renderHook } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { useReservationTimes } from './useReservationTimes'

test.each([
  ['Asia/Tokyo', { date: 'Sat Jan 10, 2026', time: '11:00 PM - 1:00 AM' }],
  ['America/Chicago', { date: 'Sat Jan 10, 2026', time: '8:00 AM - 10:00 AM' }],
  ['Mars/Olympus', undefined],
])('a reservation by the clock of %s', (timezone, expected) => {
  const reservation = { start_date_time: '2026-01-10T14:00:00Z', end_date_time: '2026-01-10T16:00:00Z' }
  const { result } = renderHook(() => useReservationTimes(reservation, timezone), { wrapper: TestProviders })
  expect(result.current).toEqual(expected)
})
