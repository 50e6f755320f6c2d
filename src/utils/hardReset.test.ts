/*
 * Runs the hard reset and the restart against fakes of the phone's stores and of its restart, on
 * fake timers, since both take seconds of the clock. The restart's fake keeps its count from one
 * test to the next.
 */
import { keyValueStore } from '../bridges/keyValueStore/fake'
import { restart as phone } from '../bridges/restart/fake'
import { secureStore } from '../bridges/secureStore/fake'
import { hardReset } from './hardReset'
import { restart } from './restart'
import { setLoginCredentials } from './savedSignIn'

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => jest.useRealTimers())

test('a hard reset leaves nothing on the phone and starts the app afresh', async () => {
  await keyValueStore.setItem('userPreferences-204', '{}')
  await setLoginCredentials({ email: 'ana@example.com', password: 'sunflower' })
  const reset = hardReset()
  await jest.advanceTimersByTimeAsync(5000)
  await reset
  expect([...(await keyValueStore.getAllKeys()), ...secureStore.state.entries.keys()]).toEqual([])
  expect(phone.state.requests).toBe(1)
})

test('a restart is asked for once in five seconds', async () => {
  // The hard reset above has already left a count of 1 here.
  phone.state.requests = 0
  const first = restart()
  await jest.advanceTimersByTimeAsync(1000)
  expect(restart()).toBe(first)
  // With the 1000 ms before, this makes five seconds: three calls, two requests.
  await jest.advanceTimersByTimeAsync(4000)
  void restart()
  await jest.advanceTimersByTimeAsync(100)
  expect(phone.state.requests).toBe(2)
})
