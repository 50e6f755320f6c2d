import { restart as phone } from '../bridges/restart/fake'
import { restart } from './restart'

beforeEach(() => jest.useFakeTimers())

test('a restart is asked for once in five seconds', async () => {
  const first = restart()
  await jest.advanceTimersByTimeAsync(1000)
  expect(restart()).toBe(first)
  await jest.advanceTimersByTimeAsync(4000)
  void restart()
  await jest.advanceTimersByTimeAsync(100)
  expect(phone.state.requests).toBe(2)
})
