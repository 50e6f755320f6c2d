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
const storedAfterRestart = () => {
  bust()
  return getStoredApiCredentials()
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  resetBridges()
  await clearStoredApiCredentials()
})
afterEach(() => jest.restoreAllMocks())

test('a phone that refuses to write is asked once more in a run, and a sign-out meanwhile has the last word', async () => {
  jest.spyOn(secureStore, 'setItem').mockRejectedValueOnce(new Error('busy'))
  const writing = setStoredApiCredentials(credentials('ana'))
  await clearStoredApiCredentials()
  await writing
  expect(await storedAfterRestart()).toBeUndefined()

  jest.spyOn(secureStore, 'setItem').mockRejectedValueOnce(new Error('busy again'))
  await expect(setStoredApiCredentials(credentials('ana'))).rejects.toThrow('busy again')
  expect(await getStoredApiCredentials()).toEqual(credentials('ana'))
})

test('a read that a sign-out overtakes brings nobody back', async () => {
  await setStoredApiCredentials(credentials('ana'))
  const reading = storedAfterRestart()
  await clearStoredApiCredentials()
  expect(await reading).toBeUndefined()
  expect(await getStoredApiCredentials()).toBeUndefined()
})

test('a damaged entry counts as none at once', async () => {
  await secureStore.setItem(keychainKeys.api, { username: '', password: encodePassword('{"data":{}}') })
  expect(await storedAfterRestart()).toBeUndefined()
})

test('renewed tokens that the phone was too busy to write are written later', async () => {
  jest.useFakeTimers()
  jest.spyOn(secureStore, 'setItem').mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'))
  await expect(setStoredApiCredentials(credentials('ana'))).rejects.toThrow('busy')
  await jest.advanceTimersByTimeAsync(1000)
  jest.useRealTimers()
  expect(await storedAfterRestart()).toEqual(credentials('ana'))
})

test('subscribers hear of the latest credentials only', async () => {
  const heard: (string | undefined)[] = []
  const unsubscribe = subscribeToCredentials((latest) => heard.push(latest?.data.access_token))
  await setStoredApiCredentials(credentials('new', 2000))
  await setStoredApiCredentials(credentials('outdated', 1000))
  await clearStoredApiCredentials()
  unsubscribe()
  await setStoredApiCredentials(credentials('unheard'))
  expect(heard).toEqual([undefined, 'new', undefined])
})
