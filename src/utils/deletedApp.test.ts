/*
 * Checks when the secrets left by an earlier installation are cleared. Each case fills the secure
 * store, sets up the key-value store as empty, filled or failing, and then counts what remains.
 * Only an iPhone with a readable, empty key-value store loses its secrets.
 */
import { Platform } from 'react-native'
import { resetBridges } from '../bridges/fakes'
import { keyValueStore } from '../bridges/keyValueStore/fake'
import { secureStore } from '../bridges/secureStore/fake'
import { bust, getStoredApiCredentials, setStoredApiCredentials } from './credentials'
import { forgetDeletedApp } from './deletedApp'
import { setLoginCredentials } from './savedSignIn'

test.each([
  ["cleared at an iPhone's first start", 'ios', {}, undefined, 0],
  ['kept on an iPhone at every later start', 'ios', { unitId: '204' }, undefined, 2],
  ['kept on an iPhone whose store can not be read', 'ios', {}, new Error('locked'), 2],
  ['kept on Android, which deletes them with the app', 'android', {}, undefined, 2],
] as const)('secrets in the phone are %s', async (_why, system, stored, failure, left) => {
  resetBridges()
  jest.replaceProperty(Platform, 'OS', system)
  await setStoredApiCredentials({ data: { access_token: 'a', refresh_token: 'r', expires: 2e9 } })
  await setLoginCredentials({ email: 'ana@example.com', password: 'sunflower' })
  bust()
  // An empty object adds no key, which is how a first start looks to `forgetDeletedApp`.
  Object.entries(stored).forEach(([key, text]) => keyValueStore.state.entries.set(key, text))
  // The failure makes the lookup of the keys reject, so the clearing is never reached.
  keyValueStore.state.failure = failure

  await forgetDeletedApp()
  expect(secureStore.state.entries.size).toBe(left)
  expect(Boolean(await getStoredApiCredentials())).toBe(left > 0)
  jest.restoreAllMocks()
})
