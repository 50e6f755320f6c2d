import { getDefaultStore } from 'jotai'
import { residents, type Platform } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { devOfflineAtom } from '../../app/store/atoms/connectivity'
import { getStoredApiCredentials, login, setStoredApiCredentials } from '../credentials'
import { settings } from '../settings'
import { startTestPlatform } from './testPlatform'
import { apiPath, authenticated, getApiBaseUrl, getServerStatus, getWebsocketUrl } from '.'

test.each([
  [
    'an id is one segment, whatever it holds',
    () => apiPath`/v1/units/${'7/../8?a=b#c'}/x`,
    '/v1/units/7%2F..%2F8%3Fa%3Db%23c/x',
  ],
  ['numbers and texts go together', () => apiPath`/v2/units/${7}/devices/${'a b'}`, '/v2/units/7/devices/a%20b'],
])('%s', (_why, path, expected) => expect(path()).toBe(expected))

test.each([undefined, null, '', '.', '..', NaN])('there is no path with the id %p', (id) => {
  expect(() => apiPath`/v1/units/${id}`).toThrow('No id for the request path /v1/units/{id}')
})

test.each([
  ['platform.habitra.example', 'https://platform.habitra.example/api', 'wss://platform.habitra.example/socket'],
  ['localhost:4300', 'http://localhost:4300/api', 'ws://localhost:4300/socket'],
  ['127.0.0.1.habitra.example', 'https://127.0.0.1.habitra.example/api', 'wss://127.0.0.1.habitra.example/socket'],
])('only this machine is spoken to unencrypted: %s', (host, api, socket) => {
  settings.platformHost = host
  expect([getApiBaseUrl(), getWebsocketUrl()]).toEqual([api, socket])
})

describe('against the platform', () => {
  let platform: Platform
  const calls = () => platform.received().map(({ method, path }) => `${method} ${path}`)

  beforeEach(async () => {
    jest.spyOn(console, 'log').mockImplementation()
    getDefaultStore().set(AuthAtom, 'AUTHENTICATED')
    platform = await startTestPlatform()
    await login(residents.ana)
  })
  afterEach(() => platform.close())

  const getUnits = async () => (await authenticated()).get('v3/units')

  test('a 401 for this request alone leaves the credentials as they are', async () => {
    const before = await getStoredApiCredentials()
    platform.addFault({ on: 'GET /v3/units', status: 401 })
    await expect(getUnits()).rejects.toThrow(`Request failed with status code 401: GET ${platform.url}/api/v3/units`)
    expect(await getStoredApiCredentials()).toBe(before)
    expect(calls()).toEqual(['POST /v1/sessions', 'GET /v3/units', 'GET /v2/users/me'])
  })

  test('a token that is refused everywhere is replaced, once for all who met it', async () => {
    const stored = await getStoredApiCredentials()
    if (stored) await setStoredApiCredentials({ data: { ...stored.data, access_token: 'unknown' } })
    const answers = await Promise.allSettled([getUnits(), getUnits()])
    expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    expect(calls().filter((call) => call === 'POST /v1/tokens')).toHaveLength(1)
    expect((await getUnits()).status).toBe(200)
  })

  test('the token goes to no other server', async () => {
    const api = await authenticated()
    await expect(api.get('https://elsewhere.example/')).rejects.toThrow('status code 404')
  })

  test("the developer's switch ends requests before they are sent", async () => {
    const before = calls()
    getDefaultStore().set(devOfflineAtom, true)
    await expect(getServerStatus()).rejects.toMatchObject({ message: 'Network Error', code: 'E_DEV' })
    await expect(getUnits()).rejects.toThrow('Network Error')
    getDefaultStore().set(devOfflineAtom, false)
    expect(await getServerStatus()).toHaveProperty('incidents')
    expect(calls()).toEqual([...before, 'GET /v2/summary.json'])
  })
})
