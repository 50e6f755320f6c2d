import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { appState } from '../../bridges/appState/fake'
import { TestProviders } from '../../utils/testProviders'
import { AccessDetail } from './AccessDetail'

beforeEach(() => jest.useFakeTimers())

const minute = 60_000
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * minute).toISOString()

function show(from: number, to: number, codes = ['4711', '4711', '4712']) {
  const times = { start_date_time: inMinutes(from), end_date_time: inMinutes(to) }
  const access_codes = codes.map((code, id) => ({
    id: id + 1,
    code,
    credential_type: 'code' as const,
    activation_type: 'temporary' as const,
    start_date: times.start_date_time,
    end_date: times.end_date_time,
  }))
  const record = { id: '1', rev: 1, amenity_id: '1', created_date_time: inMinutes(0), timezone: 'UTC' }
  render(<AccessDetail reservation={{ ...record, ...times, access_codes }} />, { wrapper: TestProviders })
}
const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * minute))
const isEarly = () => screen.queryByText('Get access 30 minutes before your reservation time') !== null

test('the codes come half an hour ahead, each once, and show when they are asked for', () => {
  show(45, 105)
  expect(isEarly()).toBe(true)
  pass(16)
  expect(isEarly()).toBe(false)
  fireEvent.press(screen.getByRole('button', { name: 'Access, Code hidden' }))
  expect(screen.getByText('4711\n4712')).toBeTruthy()
})

test('whoever takes the phone up in time for the reservation finds the code at once', () => {
  show(45, 105)
  jest.setSystemTime(Date.now() + 16 * minute)
  act(() => appState.changes.raise('active'))
  expect(isEarly()).toBe(false)
})

test('a reservation that is weeks away keeps its codes to itself', () => {
  // A timer that should wait for longer than this fires at once.
  show(2 ** 31 / minute + 60, 2 ** 31 / minute + 120)
  pass(5)
  expect(isEarly()).toBe(true)
})

test.each([
  ['one that is over', -60, -1, ['4711']],
  ['one without codes', 10, 70, []],
])('nothing is said of the access to %s', (_why, from, to, codes) => {
  show(from, to, codes)
  expect(screen.queryByText('Access')).toBeNull()
})
