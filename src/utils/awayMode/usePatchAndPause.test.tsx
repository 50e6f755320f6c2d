import { until } from '../socket/testSocket'
import { act, renderHook, screen } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { hubQueryKey } from '../hubs'
import { client } from '../queryClient'
import { emitter, socket } from '../socket'
import { enterHome } from '../testHome'
import { TestProviders } from '../testProviders'
import { usePatchAndPause } from '.'

const THERMOSTAT = 2002
const updates = {
  thermostat: [
    { name: 'mode', state: 'heat' },
    { name: 'heating_setpoint', state: '58' },
  ],
}
let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana, units.everything)
  emitter.emit('init', { unitId: units.everything })
  await until(() => socket?.channels.every(({ state }) => state === 'joined'))
})
beforeEach(() => {
  platform.world.received.length = 0
})
afterAll(() => emitter.emit('destroy'))

async function switchAwayMode(enabled: boolean) {
  const { result } = renderHook(() => usePatchAndPause({ uiElement: 'dashboard', updates }), { wrapper: TestProviders })
  await act(async () => {
    await result.current.mutateAsync({ enabled, deviceTypes: ['thermostat'] }).catch(() => undefined)
    await until(() => result.current.isSuccess || result.current.isError)
  })
}
const writes = () => platform.received({ on: 'P* /v2/*' }).map(({ method, body }) => [method, body])
const pause = (enabled: boolean) => ['PUT', { enabled, device_types: ['thermostat'] }]

test('the devices take their away values before their automations pause', async () => {
  await switchAwayMode(true)
  expect(writes()).toEqual([['PATCH', { attributes: updates.thermostat }], pause(true)])
})

test('nothing is sent to devices that are at their away values, nor when away mode ends', async () => {
  await switchAwayMode(true)
  await switchAwayMode(false)
  expect(writes()).toEqual([pause(true), pause(false)])
})

test('an away mode that is on is no failure, though its reply got lost', async () => {
  for (const fault of [{ cutOff: true }, { status: 504 }]) {
    platform.addFault({ on: 'PUT *pause-automations', ...fault, times: 1 })
    await switchAwayMode(true)
  }
  expect(screen.queryByText('Unable to set Away Mode')).toBeNull()
  platform.addFault({ on: 'PUT *pause-automations', noReply: true, times: 1 })
  await switchAwayMode(false)
  expect(screen.getByText('Unable to disable Away Mode')).toBeTruthy()
})

test('away mode fails when a device has not taken its away values in time, but not for want of a socket', async () => {
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'heating_setpoint', state: '70' }] })
  platform.setDevice({ id: THERMOSTAT, conduct: 'silent' })
  const startedAt = Date.now()
  // The clock runs twenty times as fast.
  const start = performance.now()
  jest.spyOn(Date, 'now').mockImplementation(() => startedAt + 20 * (performance.now() - start))

  client.setQueryData(hubQueryKey, { online: true })
  await switchAwayMode(true)
  const command = ['PATCH', { attributes: [updates.thermostat[1]] }]
  expect(writes()).toEqual([command])
  expect(screen.getByText('Unable to set Away Mode')).toBeTruthy()
  // The hub may have gone offline, which the resident should hear.
  expect(client.getQueryState(hubQueryKey)?.isInvalidated).toBe(true)

  platform.setDevice({ id: THERMOSTAT, conduct: 'obeys' })
  emitter.emit('destroy')
  await switchAwayMode(true)
  expect(writes()).toEqual([command, command, pause(true)])
})
