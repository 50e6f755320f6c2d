import { createNoAnswerError } from '../../utils/http/limits'
import { compareDevices, getInterval } from './interval'

const home = (online: boolean) => [
  { id: 1, online },
  { id: 2, online: false },
]

test('a device that goes offline is looked for every ten seconds for some minutes, one that stays offline is not', () => {
  jest.useFakeTimers()
  const expectInterval = (online: boolean, seconds: number) =>
    expect(getInterval(true, { data: home(online), error: null })).toBe(seconds * 1000)
  compareDevices(undefined, home(true))
  compareDevices(home(true), home(true))
  expectInterval(true, 60)

  compareDevices(home(true), home(false))
  jest.advanceTimersByTime(4 * 60_000)
  compareDevices(home(false), home(false))
  expectInterval(false, 10)
  jest.advanceTimersByTime(60_000)
  expectInterval(false, 60)
  expect(getInterval(false, { data: home(true), error: null })).toBe(10_000)
})

test('after a read that was never answered the next one begins at once', () => {
  expect(getInterval(false, { data: home(true), error: createNoAnswerError() })).toBe(1000)
})
