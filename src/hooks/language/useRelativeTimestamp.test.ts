import { act, renderHook } from '@testing-library/react-native'
import { useRelativeTimestamp } from '.'
import { TestProviders } from '../../utils/testProviders'

const now = new Date(2025, 2, 10, 12)
beforeEach(() => jest.useFakeTimers({ now }))

const hour = 3_600_000
const ago = (hours: number) => new Date(now.getTime() - hours * hour).toISOString()

test.each([
  ['three days less an hour are a distance', ago(71), true, '3 days ago'],
  ['from three days on it is the date', ago(72), true, 'Mar 7, 2025'],
  ['with the time of day where it counts', ago(72), false, 'Mar 7, 2025, 12:00 PM'],
  ['on a phone whose clock is slow nothing has yet to happen', ago(-0.2), true, 'less than 5 seconds ago'],
  ['what cannot be read says nothing', 'soon', true, ''],
  ['nor does what is not there yet', undefined, true, ''],
])('%s', (_why, timestamp, dateOnly, text) => {
  expect(renderHook(() => useRelativeTimestamp(timestamp, dateOnly), { wrapper: TestProviders }).result.current).toBe(
    text,
  )
})

test('the text keeps up with the clock', () => {
  const { result } = renderHook(() => useRelativeTimestamp(ago(0)), { wrapper: TestProviders })
  expect(result.current).toBe('less than 5 seconds ago')
  act(() => jest.advanceTimersByTime(10_000))
  expect(result.current).toBe('less than 20 seconds ago')
})
