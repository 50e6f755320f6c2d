/*
 * Runs the credential store against a fake secure store: a sign-out racing a read, a damaged
 * entry, refused writes and what subscribers hear. The tests share the store's module state, so
 * each starts from a cleared sign-in. Dropping the copy in memory stands for a restart, since the
 * next read then has to ask the fake phone.
 */
import { getDefaultStore } from 'jotai'
import { isSignInUnkeptAtom } from '../../app/store/atoms/authentication'
import { resetBridges } from '../../bridges/fakes'
import { secureStore } from '../../bridges/secureStore/fake'
import { encodePassword } from '../secureStore'
import { keychainKeys } from '../storage'
import {
  bust,
  clearStoredApiCredentials,
  getStoredApiCredentials,
  setStoredApiCredentials,
  subscribeToCredentials,
  type ApiCredentials,
} from '.'

const credentials = (name: string, expires = 2e9): ApiCredentials => ({
  data: { access_token: name, refresh_token: name, expires },
})
/** If the phone has it. */
const storedAfterRestart = () => {
  bust()
  return getStoredApiCredentials()
}

// Resetting the bridges doesn't reach the copy in memory or the last announcement; the clearing
// empties both.
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  resetBridges()
  await clearStoredApiCredentials()
})
afterEach(() => jest.restoreAllMocks())

test('a read that a sign-out overtakes brings nobody back', async () => {
  await setStoredApiCredentials(credentials('ana'))
  // Not awaited: the sign-out puts null in memory while the read is under way, and the read then
  // gives way to it.
  const reading = storedAfterRestart()
  await clearStoredApiCredentials()
  expect(await reading).toBeUndefined()
  expect(await getStoredApiCredentials()).toBeUndefined()
})

test('a damaged entry counts as none at once', async () => {
  // Valid JSON without tokens. The read fails in parsing, which isn't tried again, so no pauses of
  // 500 ms are spent.
  await secureStore.setItem(keychainKeys.api, { username: '', password: encodePassword('{"data":{}}') })
  expect(await storedAfterRestart()).toBeUndefined()
})

describe('what the phone refuses to write', () => {
  const isUnkept = () => getDefaultStore().get(isSignInUnkeptAtom)
  beforeEach(() => void jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('is written as soon as it does, unless the resident has signed out', async () => {
    for (const signsOut of [false, true]) {
      // The first refusal meets the direct write, the second the retry after 500 ms. The retry at
      // 1000 ms gets through, unless the sign-out has ended the retries before.
      jest
        .spyOn(secureStore, 'setItem')
        .mockRejectedValueOnce(new Error('busy'))
        .mockRejectedValueOnce(new Error('busy'))
      await setStoredApiCredentials(credentials('ana'))
      if (signsOut) await clearStoredApiCredentials()
      await jest.advanceTimersByTimeAsync(1000)
      expect(await storedAfterRestart()).toEqual(signsOut ? undefined : credentials('ana'))
    }
  })

  test('lasts until the app ends, in place of what was stored, and the resident hears of it', async () => {
    await setStoredApiCredentials(credentials('ben'))
    const write = jest.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('no room'))
    await setStoredApiCredentials(credentials('ana'))
    // Long enough for all 19 retries, which take 9.5 s; only after the last is the resident told.
    await jest.advanceTimersByTimeAsync(10_000)
    expect(await storedAfterRestart()).toEqual(credentials('ana'))
    // No entry is left because a failed retry removes what is stored, here Ben's. Ana's
    // credentials come from memory, which `bust` spares while they are unkept.
    expect([isUnkept(), secureStore.state.entries.size]).toEqual([true, 0])

    write.mockRestore()
    await setStoredApiCredentials(credentials('ana'))
    expect(isUnkept()).toBe(false)
  })
})

test('subscribers hear of the latest credentials only', async () => {
  const heard: (string | undefined)[] = []
  const unsubscribe = subscribeToCredentials((latest) => heard.push(latest?.data.access_token))
  await setStoredApiCredentials(credentials('new', 2000))
  await setStoredApiCredentials(credentials('outdated', 1000))
  await clearStoredApiCredentials()
  unsubscribe()
  await setStoredApiCredentials(credentials('unheard'))
  // The first undefined is heard on subscribing. The credentials ending at 1000 are stored but not
  // announced, as those announced before end at 2000.
  expect(heard).toEqual([undefined, 'new', undefined])
})
