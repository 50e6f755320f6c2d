import { renderHook } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { useReservationTimes } from './useReservationTimes'

test('a time that the clock shows twice on the night when it goes back says which of the two it is', () => {
  const getTime = (start_date_time: string, end_date_time: string) =>
    renderHook(() => useReservationTimes({ start_date_time, end_date_time }, 'America/Chicago'), {
      wrapper: TestProviders,
    }).result.current?.time
  expect(getTime('2027-11-07T05:30:00Z', '2027-11-07T06:30:00Z')).toBe('12:30 AM - 1:30 AM CDT')
  expect(getTime('2027-11-07T07:30:00Z', '2027-11-07T08:00:00Z')).toBe('1:30 AM CST - 2:00 AM')
  // In spring the clock leaves an hour out.
  expect(getTime('2027-03-14T07:30:00Z', '2027-03-14T08:00:00Z')).toBe('1:30 AM - 3:00 AM')
})

test.each([
  ['Asia/Tokyo', { date: 'Sat Jan 10, 2026', time: '11:00 PM - 1:00 AM' }],
  ['America/Chicago', { date: 'Sat Jan 10, 2026', time: '8:00 AM - 10:00 AM' }],
  ['Mars/Olympus', undefined],
])('a reservation by the clock of %s', (timezone, expected) => {
  const reservation = { start_date_time: '2026-01-10T14:00:00Z', end_date_time: '2026-01-10T16:00:00Z' }
  const { result } = renderHook(() => useReservationTimes(reservation, timezone), { wrapper: TestProviders })
  expect(result.current).toEqual(expected)
})
