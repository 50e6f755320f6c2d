import { enterHome } from '../testHome'
import { until } from './testSocket'
import { residents, type Platform } from '../../../local-platform'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { getStoredApiCredentials } from '../credentials'
import { getWebsocketUrl } from '../http'
import { Socket } from './Socket'

const tokenRequest = 'POST /v1/authentication/websocket-token'
let platform: Platform
let socket: Socket

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
})
beforeEach(async () => {
  platform = await enterHome(residents.ana)
  socket = new Socket(getWebsocketUrl(), { reconnectAfterMs: () => 1 })
})
afterEach(() => socket.disconnect())

test('a token that the platform fails to give is asked for again, and every fifth failure is reported', async () => {
  platform.addFault({ on: tokenRequest, times: 3, status: 503 })
  platform.addFault({ on: tokenRequest, times: 1, noReply: true })
  platform.addFault({ on: tokenRequest, times: 1, status: 200, body: {} })
  platform.addFault({ on: tokenRequest, times: 1, status: 503 })
  void socket.connect()
  await until(() => socket.isConnected())

  expect(platform.received({ on: tokenRequest })).toHaveLength(7)
  expect(crashReporting.state.reports).toHaveLength(1)
  const report = String(crashReporting.state.reports[0]?.report)
  expect(report.match(/"status":503/g)).toHaveLength(4)
  expect(report).toContain('The reply cannot be read')
  expect(report).not.toContain((await getStoredApiCredentials())?.data.access_token)
})

test('a refused request is repeated while the resident is signed in', async () => {
  platform.addFault({ on: tokenRequest, times: 1, status: 401 })
  void socket.connect()
  await until(() => socket.isConnected())
  expect(crashReporting.state.reports).toEqual([])
})

test('a socket that is given up while it waits for its token stays closed', async () => {
  platform.addFault({ on: tokenRequest, times: 1, delay: 20 })
  const connecting = socket.connect()
  await until(() => platform.received({ on: tokenRequest }).length)
  socket.disconnect()
  await connecting
  expect(socket.conn).toBeNull()
})
