/*
 * Fills the fake key-value store and the fake secure store, runs a hard reset on a fake clock and
 * checks what remains in both.
 */
import { keyValueStore } from '../../../bridges/keyValueStore/fake'
import { restart as phone } from '../../../bridges/restart/fake'
import { secureStore } from '../../../bridges/secureStore/fake'
import { setLoginCredentials } from '../../../utils/savedSignIn'
import { hardReset } from './hardReset'

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
})

test('a hard reset leaves nothing on the phone but the word that the app has restarted itself', async () => {
  await keyValueStore.setItem('userPreferences-204', '{}')
  await setLoginCredentials({ email: 'ana@example.com', password: 'sunflower' })
  // Awaited only after the clock has been advanced, as fake timers don't fire by themselves.
  const reset = hardReset()
  await jest.advanceTimersByTimeAsync(5000)
  await reset
  expect([...(await keyValueStore.getAllKeys()), ...secureStore.state.entries.keys()]).toEqual(['restarted'])
  expect(phone.state.requests).toBe(1)
})
