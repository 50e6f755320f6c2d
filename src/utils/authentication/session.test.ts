import { startTestPlatform } from '../http/testPlatform'
import { until } from '../socket/testSocket'
import { MutationObserver } from '@tanstack/react-query'
import { getDefaultStore } from 'jotai'
import { setTimeout as pause } from 'node:timers/promises'
import { residents, units, type Platform } from '../../../local-platform'
import { AuthAtom, TimedOutAtom, type AuthState } from '../../app/store/atoms/authentication'
import { accessControl } from '../../bridges/accessControl/fake'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { resetBridges } from '../../bridges/fakes'
import { push } from '../../bridges/push/fake'
import { secureStore } from '../../bridges/secureStore/fake'
import { supportChat } from '../../bridges/supportChat/fake'
import { bust, getStoredApiCredentials, login, setStoredApiCredentials, type ApiCredentials } from '../credentials'
import { api, type ReadOptions } from '../http'
import { notificationTokenApi } from '../push'
import { client, enableQueryPersistence, QueryAsyncStorage } from '../queryClient'
import { emitter, socket } from '../socket'
import { asyncStorageKeys, keychainKeys, keyValueStore } from '../storage'
import { getUnitInfo, setCurrentUnit, unitCell } from '../units'
import { addAuthStateEventListener, getAuthState, signalLogin, signalLogout } from './signals'
import { runAuthStateStep } from './steps'

const store = getDefaultStore()
let platform: Platform

beforeAll(() => {
  addAuthStateEventListener((state) => {
    if (state !== 'INITIALIZING') void runAuthStateStep(state)
  })
})

beforeEach(async () => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation()
  resetBridges()
  store.set(TimedOutAtom, false)
  platform = await startTestPlatform()
  await startApp()
  await reached('UNAUTHENTICATED')
})

afterEach(() => {
  jest.restoreAllMocks()
  return platform.close()
})

/** As after a cold start: of earlier runs only what the phone stored is left. */
async function startApp() {
  bust()
  unitCell.bust()
  client.clear()
  store.set(AuthAtom, 'INITIALIZING')
  await runAuthStateStep('INITIALIZING')
}

const reached = async (state: AuthState) => {
  while (getAuthState() !== state) await pause(2)
}

const holdTimers = () =>
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] })

/** A second of the app passes in ten milliseconds: its limits run out, yet the platform can answer in time. */
async function inHaste(action: () => unknown, state: AuthState) {
  holdTimers()
  void action()
  while (getAuthState() !== state) {
    await jest.advanceTimersByTimeAsync(100)
    await pause(1)
  }
  jest.useRealTimers()
}

async function signIn(resident: { email: string; password: string } = residents.ana) {
  await login(resident)
  signalLogin()
}

const changeCredentials = async (change: Partial<ApiCredentials['data']>) => {
  const stored = await getStoredApiCredentials()
  if (stored) await setStoredApiCredentials({ data: { ...stored.data, ...change } })
}

const outdateToken = async () =>
  changeCredentials({ access_token: `not ${(await getStoredApiCredentials())?.data.access_token}` })

const whoAmI = async (config?: ReadOptions) => (await api.get<{ email: string }>('/v1/users/me', config)).email

const calls = (on?: string) => platform.received({ on }).map(({ method, path }) => `${method} ${path}`)

const everythingOfTheSession = async () => ({
  credentials: await getStoredApiCredentials(),
  secrets: [...secureStore.state.entries.keys()],
  stored: await keyValueStore.getAllKeys(),
  unit: unitCell.readThrough(),
  cached: client.getQueryCache().getAll().length,
  hearsOfHome: push.state.isRegistered,
})
const nothing = { credentials: undefined, secrets: [], stored: [], unit: undefined, cached: 0, hearsOfHome: false }

const deletions: [string, string] = ['DELETE /v1/mobile-devices', 'DELETE /v2/sessions']
const refresh = 'POST /v1/tokens'

/** Requests that are answered when their resident has left. */
async function begin(on: string, ...requests: (() => Promise<unknown>)[]) {
  platform.addFault({ on, delay: 500 })
  requests.forEach((request) => request().catch(() => undefined))
  await until(() => calls(on).length)
}

/** The phone's secure store removes each entry only when asked again. */
function refuseRemovals(times = 1) {
  const { removeItem } = secureStore
  const refusals = new Map<string, number>()
  jest.spyOn(secureStore, 'removeItem').mockImplementation(async (server) => {
    const refused = refusals.get(server) ?? 0
    refusals.set(server, refused + 1)
    if (refused < times) throw new Error('busy')
    return removeItem(server)
  })
}

describe('signing out leaves nothing of the resident to the next one', () => {
  test.each<[why: string, spoil: () => unknown, expected: string[]]>([
    ['with nothing in the way', () => undefined, deletions],
    ['while new tokens are slow to come', () => platform.addFault({ on: refresh, delay: 7000 }), deletions],
    ['with an access token that has run out', () => changeCredentials({ expires: 1 }), [refresh, ...deletions]],
    [
      'with one that has run out, while new tokens are slow to come',
      async () => {
        await changeCredentials({ expires: 1 })
        platform.addFault({ on: refresh, delay: 7000 })
      },
      [refresh, ...deletions],
    ],
    ['with a refused access token', outdateToken, [deletions[0], refresh, ...deletions]],
    ['with a refused refresh token', () => changeCredentials({ expires: 1, refresh_token: 'x' }), [refresh]],
    [
      'after the platform has ended the session',
      () => platform.expireTokens({ refresh: true }),
      [deletions[0], refresh],
    ],
    ['without a network', () => platform.addFault({ on: '*', noReply: true }), deletions],
    ['while the platform never answers', () => platform.addFault({ on: '*', delay: 1e9 }), deletions],
    [
      'with outside services that fail or hang',
      () => {
        supportChat.state.logout = () => Promise.reject(new Error('no chat'))
        accessControl.state.unauthenticate = () => new Promise(() => undefined)
      },
      deletions,
    ],
    ['with a phone that refuses once', refuseRemovals, deletions],
    ['with a slow request on its way', () => begin('GET /v1/users/me', whoAmI), deletions],
    [
      'with requests that still wait for new tokens',
      async () => {
        await changeCredentials({ expires: 1 })
        await begin(refresh, whoAmI, whoAmI)
      },
      [],
    ],
  ])('%s', async (_why, spoil, expected) => {
    await signIn()
    await push.register()
    enableQueryPersistence()
    await setCurrentUnit({ unitId: units.devices })
    client.setQueryData(['profile'], { email: residents.ana.email })
    await QueryAsyncStorage.setItem(asyncStorageKeys.QUERY_OFFLINE_CACHE, '{}')
    await spoil()
    const before = calls().length

    await inHaste(signalLogout, 'UNAUTHENTICATED')

    expect(await everythingOfTheSession()).toEqual(nothing)
    expect(calls().slice(before)).toEqual(expected)
    expect(store.get(TimedOutAtom)).toBe(false)

    platform.clearFaults()
    await signIn(residents.ben)
    expect([await whoAmI(), (await getUnitInfo()).unitId]).toEqual([residents.ben.email, units.everything])
  })
})

test('a phone whose token is refused gets no more notifications, however slow the network', async () => {
  await signIn()
  await notificationTokenApi.postNotificationToken('this phone')
  const session = platform.world.sessions.at(-1)
  expect(session?.push_device).toBeDefined()
  await outdateToken()
  platform.addFault({ on: '*', delay: 2500 })
  await inHaste(signalLogout, 'UNAUTHENTICATED')
  expect(session?.push_device).toBeUndefined()
})

test('the socket ends with the session', async () => {
  await signIn()
  emitter.emit('init', { unitId: units.everything })
  await until(() => socket?.channels.every(({ state }) => state === 'joined'))
  signalLogout()
  await reached('UNAUTHENTICATED')
  expect(socket).toBeUndefined()
  await until(() => !platform.world.connections.size)
})

test('a sign-out that the phone or the end of the app cut short is finished at the next start', async () => {
  await signIn()
  refuseRemovals(Infinity)
  platform.addFault({ on: '*', noReply: true })
  await inHaste(signalLogout, 'UNAUTHENTICATED')
  expect(await getStoredApiCredentials()).toBeUndefined()
  expect(crashReporting.state.reports).toContainEqual({ report: new Error('busy') })

  jest.restoreAllMocks()
  platform.clearFaults()
  const before = calls().length
  await startApp()
  await reached('UNAUTHENTICATED')
  expect(await everythingOfTheSession()).toEqual(nothing)
  expect(calls().slice(before)).toEqual(deletions)
})

test.each<[why: string, spoil: () => unknown, state: AuthState]>([
  ['goes on with new tokens', () => undefined, 'AUTHENTICATED'],
  ['goes on without a network', () => platform.addFault({ on: refresh, noReply: true }), 'AUTHENTICATED'],
  ['waits ten seconds at most', () => platform.addFault({ on: refresh, delay: 1e9 }), 'AUTHENTICATED'],
  [
    "takes a hotel's log-in page for no network",
    () => platform.addFault({ on: refresh, status: 200, body: 'Room number?' }),
    'AUTHENTICATED',
  ],
  ['signs out whom the platform no longer knows', () => platform.expireTokens({ refresh: true }), 'UNAUTHENTICATED'],
])('the start of the app %s', async (_why, spoil, state) => {
  await signIn()
  await spoil()
  await inHaste(startApp, state)

  expect(calls(refresh)).toHaveLength(1)
  expect(Boolean(await getStoredApiCredentials())).toBe(state === 'AUTHENTICATED')
  expect(store.get(TimedOutAtom)).toBe(false)
})

test.each<[why: string, failures: number, state: AuthState]>([
  ['for a moment is waited for', 5, 'AUTHENTICATED'],
  ['until the resident would give up leads to the sign-in', Infinity, 'UNAUTHENTICATED'],
])('a secure store that is out of reach %s, and nobody loses their session', async (_why, failures, state) => {
  await signIn()
  await setCurrentUnit({ unitId: 204, hubId: 3 })
  const { getItem } = secureStore
  let left = failures
  jest.spyOn(secureStore, 'getItem').mockImplementation(async (...entry) => {
    if (left-- > 0) throw new Error('busy')
    return getItem(...entry)
  })
  await inHaste(startApp, state)
  expect(client.getQueryCache().getAll()).toEqual([])
  expect(calls(deletions[1])).toEqual([])

  jest.restoreAllMocks()
  await startApp()
  expect(getAuthState()).toBe('AUTHENTICATED')
  expect(await whoAmI()).toBe(residents.ana.email)
})

test('requests that need new credentials at once share one refresh', async () => {
  await signIn()
  await changeCredentials({ expires: Date.now() / 1000 + 29 })
  expect(await Promise.all([whoAmI(), whoAmI(), whoAmI()])).toEqual(Array(3).fill(residents.ana.email))
  expect(calls(refresh)).toHaveLength(1)
})

test('a phone whose clock is ahead renews its tokens when the platform refuses them, not before every request', async () => {
  await signIn()
  platform.addFault({ on: refresh, change: { 'data.expires': 1000 } })
  await changeCredentials({ expires: 1 })
  for (const refreshes of [1, 1, 2, 2]) {
    if (refreshes > calls(refresh).length) platform.expireTokens()
    expect(await whoAmI()).toBe(residents.ana.email)
    expect(calls(refresh)).toHaveLength(refreshes)
  }
})

test('a refresh that fails without a network costs the request, not the session', async () => {
  await signIn()
  await changeCredentials({ expires: 1 })
  platform.addFault({ on: refresh, noReply: true, times: 1 })
  await expect(whoAmI()).rejects.toThrow('Network Error')
  expect(await whoAmI()).toBe(residents.ana.email)
})

describe('a refresh whose answer does not come', () => {
  /** What the app has found out after so many of its seconds. */
  const after = async <Result>(seconds: number, answer: Promise<Result>) => {
    answer.catch(() => undefined)
    for (let passed = 0; passed < seconds * 10; passed++) {
      await jest.advanceTimersByTimeAsync(100)
      await pause(1)
    }
    return Promise.race([answer, pause(100, 'nothing yet')])
  }
  /** Others are ended and tried again meanwhile. */
  const patient = { timeout: 60_000 }
  beforeEach(signIn)
  afterEach(() => jest.useRealTimers())

  test('holds up nobody whose token still holds', async () => {
    platform.addFault({ on: refresh, delay: 1e9 })
    await inHaste(startApp, 'AUTHENTICATED')
    expect(await whoAmI()).toBe(residents.ana.email)
    expect(calls(refresh)).toHaveLength(1)
  })

  test.each([
    ['has run out', () => changeCredentials({ expires: 1 })],
    ['is refused', outdateToken],
  ])('is asked for again after ten seconds when the token %s', async (_why, spoil) => {
    await spoil()
    platform.addFault({ on: refresh, delay: 1e9, times: 1 })
    holdTimers()
    const answer = whoAmI(patient)
    expect(await after(8, answer)).toBe('nothing yet')
    expect(await after(4, answer)).toBe(residents.ana.email)
    expect(calls(refresh)).toHaveLength(2)
  })

  test('still counts when it comes late, though a second try was refused meanwhile', async () => {
    await changeCredentials({ expires: 1 })
    platform.addFault({ on: refresh, delay: 15_000, times: 1 })
    platform.addFault({ on: refresh, status: 401, times: 1 })
    holdTimers()
    const answer = whoAmI(patient)
    expect(await after(13, answer)).toBe('nothing yet')
    expect(calls(refresh)).toHaveLength(2)
    expect(await after(4, answer)).toBe(residents.ana.email)
  })

  test('tells whom the platform no longer knows why they are signed out, also after the start', async () => {
    platform.addFault({ on: refresh, status: 401, delay: 15_000 })
    await inHaste(startApp, 'UNAUTHENTICATED')
    expect(store.get(TimedOutAtom)).toBe(true)
  })
})

test('tokens that end soon are renewed while nobody waits for it: once each, and not one after another', async () => {
  await signIn()
  const start = Date.now()
  const expires = start / 1000 + 250
  await changeCredentials({ expires })
  const clock = jest.spyOn(Date, 'now')
  const write = jest.spyOn(secureStore, 'setItem')
  const expectRefreshes = async (seconds: number, sent: number, answered = sent) => {
    clock.mockReturnValue(start + seconds * 1000)
    for (let request = 0; request < 3; request++) await whoAmI()
    await until(() => write.mock.calls.length >= answered)
    expect(calls(refresh)).toHaveLength(sent)
  }

  platform.addFault({ on: refresh, times: 2, change: { 'data.expires': expires } })
  await expectRefreshes(0, 1)
  await expectRefreshes(29, 1)
  await expectRefreshes(31, 2)
  platform.addFault({ on: refresh, noReply: true })
  await expectRefreshes(62, 3, 2)
  await expectRefreshes(93, 3, 2)
})

test('a token that is refused while the phone loses its network costs the request, not the session', async () => {
  await signIn()
  await outdateToken()
  for (const on of ['GET /v2/users/me', refresh]) platform.addFault({ on, noReply: true, times: 1 })
  await expect(whoAmI()).rejects.toThrow('status code 401')
  await expect(whoAmI()).rejects.toThrow('Network Error')
  expect(await whoAmI()).toBe(residents.ana.email)
})

test('who closes the app before new tokens arrive stays signed in for as long as the old ones hold', async () => {
  await signIn()
  platform.addFault({ on: refresh, cutOff: true, times: 1 })
  await startApp()
  await startApp()
  expect(getAuthState()).toBe('AUTHENTICATED')
  expect(await whoAmI()).toBe(residents.ana.email)

  await changeCredentials({ expires: 1 })
  await expect(whoAmI()).rejects.toThrow('API refresh token is expired')
  await reached('UNAUTHENTICATED')
  expect(store.get(TimedOutAtom)).toBe(true)
})

test('a token that another tab has replaced signs nobody out', async () => {
  const { entries } = secureStore.state
  await signIn()
  const stored = { ...entries.get(keychainKeys.api) } as { username: string; password: string }
  await changeCredentials({ expires: 1, refresh_token: 'spent' })
  entries.set(keychainKeys.api, stored)
  await expect(whoAmI()).rejects.toThrow('Credentials were replaced')
  expect(await whoAmI()).toBe(residents.ana.email)
})

test('a refused refresh token signs out and says why', async () => {
  await signIn()
  await changeCredentials({ expires: 1 })
  platform.expireTokens({ refresh: true })
  // Another request comes while the phone still clears what was refused.
  const { removeItem } = secureStore
  let meanwhile: Promise<unknown> | undefined
  jest.spyOn(secureStore, 'removeItem').mockImplementation(async (server) => {
    meanwhile ??= whoAmI().catch((error: unknown) => error)
    await pause(20)
    return removeItem(server)
  })
  await expect(whoAmI()).rejects.toThrow('API refresh token is expired')
  expect(String(await meanwhile)).toContain('API refresh token is expired')
  await reached('UNAUTHENTICATED')
  expect(store.get(TimedOutAtom)).toBe(true)
})

test.each([
  ['with new tokens', {}],
  ['with a refusal', { status: 401 }],
])("a refresh answered %s after its resident has left is none of the next one's", async (_why, answer) => {
  await signIn(residents.ana)
  await changeCredentials({ expires: 1 })
  platform.addFault({ on: refresh, times: 1, delay: 1500, ...answer })
  const late = whoAmI()
  late.catch(() => undefined)
  while (!calls(refresh).length) await pause(1)
  await inHaste(signalLogout, 'UNAUTHENTICATED')

  await signIn(residents.ben)
  await changeCredentials({ expires: 1 })
  expect(await whoAmI()).toBe(residents.ben.email)
  await expect(late).rejects.toThrow('Credentials were replaced')
  expect(getAuthState()).toBe('AUTHENTICATED')
  expect(await whoAmI()).toBe(residents.ben.email)
})

test('what was asked for one resident is not answered to the next', async () => {
  await signIn()
  platform.addFault({ on: 'GET /v1/users/me', delay: 200 })
  const late = whoAmI()
  late.catch(() => undefined)
  while (!calls('GET /v1/users/me').length) await pause(1)
  signalLogout()
  await expect(late).rejects.toThrow('canceled')
  await reached('UNAUTHENTICATED')
})

test('a change that the sign-out cuts short brings nothing of its resident back', async () => {
  await signIn()
  await changeCredentials({ expires: 1 })
  client.setQueryData(['profile'], 'Ana')
  platform.addFault({ on: refresh, delay: 20 })
  platform.addFault({ on: 'GET /v1/users/me', delay: 500 })
  const onError = jest.fn(() => void client.setQueryData(['profile'], 'Ana'))
  const change = new MutationObserver(client, { mutationFn: () => whoAmI(), onError })
  change.mutate().catch(() => undefined)
  while (!calls(refresh).length) await pause(1)

  signalLogout()
  await reached('UNAUTHENTICATED')
  await pause(10)
  expect(onError).toHaveBeenCalled()
  expect(client.getQueryData(['profile'])).toBeUndefined()
})
