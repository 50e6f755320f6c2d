import { getDefaultStore } from 'jotai'
import { residents, type Platform } from '../../local-platform'
import { crashReporting } from '../bridges/crashReporting/fake'
import { resetBridges } from '../bridges/fakes'
import { keyValueStore } from '../bridges/keyValueStore/fake'
import { links } from '../bridges/links/fake'
import { remoteConfig } from '../bridges/remoteConfig/fake'
import { getDeepLink } from '../hooks/links'
import { getFinalizedAuthState } from '../utils/authentication'
import { bust, login } from '../utils/credentials'
import { startTestPlatform } from '../utils/http/testPlatform'
import { client, getShouldPersistQueries } from '../utils/queryClient'
import { setup } from './setup'
import { AuthAtom, TimedOutAtom } from './store/atoms/authentication'
import { queryPersistenceAtom } from './store/atoms/queryPersistence'

const store = getDefaultStore()
let platform: Platform

beforeEach(async () => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation()
  resetBridges()
  bust()
  store.set(AuthAtom, 'INITIALIZING')
  store.set(queryPersistenceAtom, undefined)
  platform = await startTestPlatform()
})
afterEach(() => platform.close())

const stored = (entries: Record<string, string>) =>
  Object.entries(entries).forEach(([key, text]) => keyValueStore.state.entries.set(key, text))

test('the first screen waits for no remote settings, crash reporting for five seconds', async () => {
  remoteConfig.state.active = { sentry_session_replay: true }
  remoteConfig.state.fetch = () => new Promise(() => undefined)
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  expect(await setup()).toEqual({ client })
  expect(crashReporting.state.started).toBeUndefined()
  await jest.advanceTimersByTimeAsync(5000)
  expect(crashReporting.state.started).toMatchObject({ replayOnError: true })
})

test.each([
  ['of a resident who stays signed in is kept', { staySignedIn: 'true' }, true],
  ['of one who never chose is not', {}, false],
])('the copy of the server data %s', async (_why, entries, kept) => {
  await login(residents.ana)
  stored(entries)
  await setup()
  expect(getShouldPersistQueries()).toBe(kept)
  expect(await getFinalizedAuthState()).toBe('AUTHENTICATED')
})

test('a link that is opened before anybody signs in waits for them', async () => {
  await setup()
  links.linkEvents.raise('habitra://access')
  expect(getDeepLink()).toEqual({ url: 'habitra://access' })
})

test('a choice that the phone fails to read counts as none', async () => {
  keyValueStore.state.failure = new Error('locked')
  await setup()
  expect(getShouldPersistQueries()).toBe(false)
})

test('who was away for too long before the start is signed out, without a message', async () => {
  await login(residents.ana)
  stored({ staySignedIn: 'false', timeSentToBackground: new Date(Date.now() - 301_000).toISOString() })
  await setup()
  await getFinalizedAuthState()
  await Promise.resolve()
  expect(store.get(AuthAtom)).toBe('UNAUTHENTICATING')
  expect(store.get(TimedOutAtom)).toBe(false)
})
