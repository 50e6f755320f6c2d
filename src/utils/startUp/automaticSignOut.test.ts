import { getDefaultStore } from 'jotai'
import { AuthAtom, TimedOutAtom } from '../../app/store/atoms/authentication'
import { appState } from '../../bridges/appState/fake'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { clearStoredApiCredentials, setStoredApiCredentials } from '../credentials'
import { restart } from '../restart'
import { addAppEventListener, shouldAutoSignout } from '.'

const store = getDefaultStore()
const settled = () => jest.advanceTimersByTimeAsync(0)

beforeAll(addAppEventListener)
beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-03-01T12:00:00Z') })
  resetBridges()
  store.set(TimedOutAtom, false)
  store.set(AuthAtom, 'AUTHENTICATED')
})

test.each([
  ['away for five minutes', { staySignedIn: 'false', seconds: 300 }, false],
  ['away for longer', { staySignedIn: 'false', seconds: 301 }, true],
  ['away for longer, with a choice that found no room in a full browser', { staySignedIn: '', seconds: 301 }, true],
  ['away for longer, but staying signed in', { staySignedIn: 'true', seconds: 9999 }, false],
  ['away for longer without ever having chosen', { seconds: 9999 }, false],
  ['away for longer while nobody was signed in', { staySignedIn: 'false', seconds: 301, nobody: true }, false],
])('a resident returns: %s', async (_why, { staySignedIn, seconds, nobody }: Absence, signedOut) => {
  if (nobody) await clearStoredApiCredentials()
  else await setStoredApiCredentials({ data: { access_token: 'a', refresh_token: 'r' } })
  if (staySignedIn !== undefined) keyValueStore.state.entries.set('staySignedIn', staySignedIn)

  appState.changes.raise('inactive')
  await settled()
  jest.setSystemTime(Date.now() + 1000 * seconds)
  appState.changes.raise('background')
  appState.changes.raise('active')
  await settled()

  expect(store.get(AuthAtom)).toBe(signedOut ? 'UNAUTHENTICATING' : 'AUTHENTICATED')
  expect(store.get(TimedOutAtom)).toBe(signedOut)
})

interface Absence {
  staySignedIn?: string
  seconds: number
  nobody?: boolean
}

test('the start after a restart finds the resident there, however long ago they were last away', async () => {
  await setStoredApiCredentials({ data: { access_token: 'a', refresh_token: 'r' } })
  keyValueStore.state.entries.set('staySignedIn', 'false').set('timeSentToBackground', '2026-03-01T10:00:00Z')
  expect(await shouldAutoSignout()).toBe(true)
  void restart()
  await jest.advanceTimersByTimeAsync(100)
  expect(await shouldAutoSignout()).toBe(false)
})
