/*
 * Checks how request paths and addresses are built, then sends real requests to a local platform
 * that records what it receives and can be told to fail, stall or answer oddly. Before each of
 * those tests a new platform is started and a resident signs in, so the recorded calls begin with
 * that sign-in. A test usually adds a fault first, makes its request, and then looks at the error
 * or at the recorded calls.
 */
import { wait } from '@habitra/utils'
import axios from 'axios'
import { getDefaultStore } from 'jotai'
import { Platform } from 'react-native'
import { residents, units, type Platform as LocalPlatform } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { devOfflineAtom } from '../../app/store/atoms/connectivity'
import { getStoredApiCredentials, login, setStoredApiCredentials } from '../credentials'
import { updateDevice } from '../devices'
import { settings } from '../settings'
import { startTestPlatform } from './testPlatform'
import {
  anyAnswer,
  answerWith,
  api,
  apiPath,
  getApiBaseUrl,
  getServerStatus,
  getWebsocketUrl,
  isRefused,
  isUnanswered,
  reasonsOf,
  unauthenticated,
} from '.'

test.each([
  [
    'an id is one segment, whatever it holds',
    () => apiPath`/v1/units/${'7/../8?a=b#c'}/x`,
    '/v1/units/7%2F..%2F8%3Fa%3Db%23c/x',
  ],
  ['numbers and texts go together', () => apiPath`/v2/units/${7}/devices/${'a b'}`, '/v2/units/7/devices/a%20b'],
])('%s', (_why, path, expected) => expect(path()).toBe(expected))

// Undefined and null become an empty text, and NaN the text "NaN"; all of these are turned down
// before anything is encoded. The message joins the fixed parts of the path with "{id}".
test.each([undefined, null, '', '.', '..', NaN])('there is no path with the id %p', (id) => {
  expect(() => apiPath`/v1/units/${id}`).toThrow('No id for the request path /v1/units/{id}')
})

// The third host only begins like a loopback address. The pattern has to match up to the end, with
// nothing but a port after the address, so this one gets the encrypted schemes.
test.each([
  ['platform.habitra.example', 'https://platform.habitra.example/api', 'wss://platform.habitra.example/socket'],
  ['localhost:4300', 'http://localhost:4300/api', 'ws://localhost:4300/socket'],
  ['127.0.0.1.habitra.example', 'https://127.0.0.1.habitra.example/api', 'wss://127.0.0.1.habitra.example/socket'],
])('only this machine is spoken to unencrypted: %s', (host, api, socket) => {
  settings.platformHost = host
  expect([getApiBaseUrl(), getWebsocketUrl()]).toEqual([api, socket])
})

describe('against the platform', () => {
  let platform: LocalPlatform
  // Paths are recorded without the "/api" that the full addresses have.
  const calls = () => platform.received().map(({ method, path }) => `${method} ${path}`)

  beforeEach(async () => {
    jest.spyOn(console, 'log').mockImplementation()
    getDefaultStore().set(AuthAtom, 'AUTHENTICATED')
    platform = await startTestPlatform()
    await login(residents.ana)
  })
  afterEach(() => {
    jest.useRealTimers()
    jest.restoreAllMocks()
    return platform.close()
  })

  // Without a leading slash, the path still ends up below the base URL: axios puts the slash in
  // between.
  const getUnits = () => api.get('v3/units')

  // The 401 makes the client try the same token on "/v2/users/me". That succeeds, so no token is
  // replaced, and since the stored token is still the one that was sent, the request isn't
  // repeated and its error reaches the caller.
  test('a 401 for this request alone leaves the credentials as they are', async () => {
    const before = await getStoredApiCredentials()
    platform.addFault({ on: 'GET /v3/units', status: 401 })
    await expect(getUnits()).rejects.toThrow(`Request failed with status code 401: GET ${platform.url}/api/v3/units`)
    expect(await getStoredApiCredentials()).toBe(before)
    expect(calls()).toEqual(['POST /v1/sessions', 'GET /v3/units', 'GET /v2/users/me'])
  })

  // Spoils the access token alone. The rest of the stored data stays as it is, so that a new token
  // can still be asked for.
  const outdateToken = async () => {
    const stored = await getStoredApiCredentials()
    if (stored)
      await setStoredApiCredentials({ data: { ...stored.data, access_token: `not ${stored.data.access_token}` } })
  }

  // Both requests are refused, and so is the check on "/v2/users/me". Each then finds that the
  // stored token differs from the one it had sent, and goes out a second time: hence two DELETE
  // calls, but one for a token.
  test('a token that is refused everywhere is replaced, once for all who met it, and their requests are sent again', async () => {
    await outdateToken()
    await Promise.all([getUnits(), api.delete('/v1/mobile-devices', anyAnswer)])
    expect(calls().filter((call) => call === 'POST /v1/tokens')).toHaveLength(1)
    expect(calls().filter((call) => call === 'DELETE /v1/mobile-devices')).toHaveLength(2)
  })

  const turnLock = (locked: boolean) =>
    updateDevice({ id: 2001, attributes: [{ name: 'locked', state: String(locked) }] })

  // The deadline is checked before each try, the second one included. An "Unlock" may leave until
  // 15 s after the tap: at 14 s the second try is sent, at 16 s it is kept back and only the
  // refused first one has arrived.
  test.each([
    ['"Unlock" within 15 s', 14, false, 2],
    ['"Unlock" not later', 16, false, 1],
    ['"Lock" within 30 s', 29, true, 2],
    ['"Lock" not later', 31, true, 1],
  ])('a command that has to wait for a new token is sent again: %s', async (_what, seconds, locked, tries) => {
    const sent = () => platform.received({ on: 'PATCH /v2/devices/*' }).length
    await outdateToken()
    // Holds up the second try until the clock has been moved below. Otherwise it could pass its
    // deadline check at the old time.
    platform.addFault({ on: 'POST /v1/tokens', delay: 50 })
    const now = Date.now()
    const answer = turnLock(locked).catch(() => undefined)
    while (sent() === 0) await wait(1)
    // Only the reading of the clock jumps. The timers run on as before, so it is the deadline that
    // stops the request and not its time limit.
    jest.spyOn(Date, 'now').mockReturnValue(now + seconds * 1000)
    await answer
    expect(sent()).toBe(tries)
  })

  // A read gets its 10 s from the patience for reads, not from the default limit for GET. A door
  // that is to close has 15 s for its answer, although it may leave for longer than that.
  test.each([
    ['a read', 10_000, getUnits],
    ['anything else', 60_000, () => api.put('/v3/units', {}, anyAnswer)],
    ['a read with a limit of its own', 5000, () => api.get('/v3/units', { timeout: 5000 })],
    ['a request without a resident', 60_000, async () => (await unauthenticated()).post('/v3/units', {}, anyAnswer)],
    ['a door that is to open', 15_000, () => turnLock(false)],
    ['a door that is to close', 15_000, () => turnLock(true)],
  ])('%s that is never answered fails after %i ms', async (_what, limit, request) => {
    platform.addFault({ on: '*', delay: 1e6 })
    // The sign-in before needed real timers. These three stay real so that promises and the
    // connection to the platform go on while the clock stands still.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
    const ended = jest.fn()
    request().catch(({ message }) => ended(message))
    await jest.advanceTimersByTimeAsync(limit - 1)
    expect(ended).not.toHaveBeenCalled()
    // For a limit of 10,000 ms, nothing may have failed at 9999 ms, and the failure must be there
    // by 10,099 ms.
    await jest.advanceTimersByTimeAsync(100)
    expect(ended).toHaveBeenCalledWith('Network Error')
  })

  // The adapter gets the limit that the request carries itself: 15,000 ms for the door and 1000 ms
  // more, so that the app's own timer comes first when it runs.
  test('a phone that stops the timers of an app that is left gives up itself to open a door', async () => {
    const send = jest.fn().mockRejectedValue(new Error('Not sent'))
    jest.replaceProperty(axios.defaults, 'adapter', send)
    await turnLock(false).catch(() => undefined)
    expect(send).toHaveBeenCalledWith(expect.objectContaining({ method: 'patch', timeout: 16_000 }))
  })

  // Address and content together tell whether two requests are the same. Of the three sent at
  // once, the two beeps share one request and the hum has its own. The last beep comes after the
  // first was answered, so it is sent anew: three in all.
  test('a record that is asked for again while it is being made is made once', async () => {
    const url = `/v2/units/${units.everything}/devices/2001/report`
    platform.addFault({ on: 'POST *', delay: 100 })
    const report = (details: string) => api.create(url, { issues: ['other'], details }, anyAnswer)
    await Promise.all(['It beeps', 'It beeps', 'It hums'].map(report))
    await report('It beeps')
    expect(platform.received({ on: 'POST *report' })).toHaveLength(3)
  })

  const page = '<!DOCTYPE html><html>Sign in to this network</html>'
  const record = answerWith<{ id: number }>(({ id }) => id !== undefined)

  // The status is 200, but the error made for an unreadable reply carries no response. It
  // therefore counts as unanswered and not as refused, which would mean that nothing was changed.
  test.each([
    ['a page where the status says it all', anyAnswer, page],
    ['a page in place of a record', record, page],
    ['another record', record, { message: 'Room number?' }],
    ['nothing in place of a record', record, undefined],
  ])('%s is no answer to a write, which may have been carried out', async (_what, answer, body) => {
    platform.addFault({ on: 'PATCH *', status: 200, body })
    const error: unknown = await api.patch('/v2/users/1', {}, answer).catch((error) => error)
    expect([isUnanswered(error), isRefused(error)]).toEqual([true, false])
  })

  test('a page in place of what was to be read is a failed read', async () => {
    platform.addFault({ on: 'GET *', status: 200, body: page })
    await expect(api.get('/v2/communication-preferences')).rejects.toThrow('cannot be read')
  })

  test.each([undefined, 'Done', { id: 7 }])('where the status says it all, %p is an answer', async (body) => {
    platform.addFault({ on: 'PATCH *', status: 200, body })
    await expect(api.patch('/v2/users/1', {}, anyAnswer)).resolves.toBeUndefined()
  })

  // The list has a single entry because the credentials from the sign-in are still good, so no
  // other request goes along.
  test("nothing of a reply stays in the browser's cache", async () => {
    jest.replaceProperty(Platform, 'OS', 'web')
    const send = jest.spyOn(globalThis, 'fetch')
    await getUnits()
    expect(send.mock.calls.map(([request]) => request)).toEqual([expect.objectContaining({ cache: 'no-store' })])
  })

  test('of a refusal those reasons are told that can be read', async () => {
    const errors = [null, { description: 'No such home' }]
    platform.addFault({ on: 'GET /v3/units', status: 404, body: { errors } })
    expect(await getUnits().catch(reasonsOf)).toEqual(['No such home'])
  })

  // The client takes the absolute address for a path below its base URL, so the local platform
  // gets it and knows no such path.
  test('the token goes to no other server', async () => {
    await expect(api.get('https://elsewhere.example/')).rejects.toThrow('status code 404')
  })

  test("the developer's switch ends requests before they are sent", async () => {
    const before = calls()
    getDefaultStore().set(devOfflineAtom, true)
    await expect(getServerStatus()).rejects.toMatchObject({ message: 'Network Error', code: 'E_DEV' })
    await expect(getUnits()).rejects.toThrow('Network Error')
    // The store is shared with the other tests, so the switch must not stay on. The status page's
    // read then is the one call added to those from before.
    getDefaultStore().set(devOfflineAtom, false)
    expect(await getServerStatus()).toHaveProperty('incidents')
    expect(calls()).toEqual([...before, 'GET /v2/summary.json'])
  })
})
