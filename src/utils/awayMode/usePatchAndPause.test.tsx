/*
 * Runs the away mode hook against the local platform, whose list of received requests shows what
 * was sent and in which order. `switchAwayMode` renders the hook, switches and waits for the
 * outcome; failures are then read from the banner, and the devices' states from the platform's own
 * world. The tests before the describe block share one home and build on the states that earlier
 * ones left behind, so their order counts. The describe block puts both its thermostats back
 * before each test.
 */
import { until } from '../socket/testSocket'
import type { DeviceRecord } from '@habitra/device-kit'
import { act, renderHook, screen } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { appState } from '../../bridges/appState/fake'
import { getUnitDevicesQueryKey, updateDevice } from '../devices'
import { hubQueryKey } from '../hubs'
import { client } from '../queryClient'
import { emitter, socket } from '../socket'
import { enterHome, hurry, settled } from '../testHome'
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
  await connect()
})
beforeEach(() => {
  platform.clearFaults()
  // Emptied in place, so that `writes` and `told` see only the requests of the current test. The
  // devices' states are not reset here.
  platform.world.received.length = 0
})
afterEach(() => jest.restoreAllMocks())
afterAll(() => emitter.emit('destroy'))

async function connect() {
  emitter.emit('init', { unitId: units.everything })
  await until(() => socket?.channels.every(({ state }) => state === 'joined'))
}
async function switchAwayMode(enabled: boolean) {
  const { result } = renderHook(() => usePatchAndPause({ uiElement: 'dashboard', updates }), { wrapper: TestProviders })
  await act(async () => {
    await result.current.mutateAsync({ enabled, deviceTypes: ['thermostat'] }).catch(() => undefined)
    await until(() => result.current.isSuccess || result.current.isError)
  })
}
const before = [
  { name: 'mode', state: 'cool' },
  { name: 'heating_setpoint', state: '68' },
]
/** A device that has yet to do something reads "pending". */
const read = (id: number) => {
  const { attributes = [] } = platform.world.units.flatMap(({ devices }) => devices).find((it) => it.id === id) ?? {}
  if (attributes.some(({ pending_state }) => pending_state)) return ['pending']
  // Mode first, then setpoint: the order of `before`, on which 'cool,68' and the index 1 further
  // down rely.
  return before.map(({ name }) => attributes.find((attribute) => attribute.name === name)?.state)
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
  // The first test left the thermostat in heat at 58, hence no PATCH. Switching off returns before
  // any device is read.
  expect(writes()).toEqual([pause(true), pause(false)])
})

test('the next look at the devices shows that they are away', async () => {
  await switchAwayMode(false)
  await switchAwayMode(true)
  const queryKey = getUnitDevicesQueryKey(units.everything)
  // This runs the query function that `readDevices` left in the cache. Had it kept its first
  // answer, `paused` would still be false, as it was before the switch.
  await client.refetchQueries({ queryKey })
  const thermostat = client.getQueryData<DeviceRecord[]>(queryKey)?.find(({ id }) => id === THERMOSTAT)
  expect(thermostat?.paused).toBe(true)
})

test('an away mode that is on is no failure, though its reply got lost', async () => {
  // After either fault the outcome is unclear, so `writeSurely` reads whether the devices are
  // paused, and that counts as success.
  for (const fault of [{ cutOff: true }, { status: 504 }]) {
    platform.addFault({ on: 'PUT *pause-automations', ...fault, times: 1 })
    await switchAwayMode(true)
  }
  expect(screen.queryByText('Unable to set Away Mode')).toBeNull()
  platform.addFault({ on: 'PUT *pause-automations', noReply: true, times: 1 })
  hurry()
  await switchAwayMode(false)
  expect(screen.getByText('Unable to disable Away Mode')).toBeTruthy()
})

test('away mode fails when a device has not taken its away values in time, but not for want of a socket', async () => {
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'heating_setpoint', state: '70' }] })
  platform.setDevice({ id: THERMOSTAT, conduct: 'silent' })
  hurry()
  // Makes sure that the cache holds a hub query that can be invalidated.
  client.setQueryData(hubQueryKey, { online: true })
  await switchAwayMode(true)
  // The mode is still heat from the tests before, so only the setpoint is owed: 58 instead of 70.
  const command = ['PATCH', { attributes: [updates.thermostat[1]] }]
  // It may still take what it was sent.
  const restored = ['PATCH', { attributes: [{ name: 'heating_setpoint', state: '70' }] }]
  // The mutation doesn't await the taking back, so the second PATCH may arrive after the failure.
  await until(() => writes().length >= 2)
  expect(writes()).toEqual([command, restored])
  expect(screen.getByText('Unable to set Away Mode')).toBeTruthy()
  // The hub may have gone offline, which the resident should hear.
  expect(client.getQueryState(hubQueryKey)?.isInvalidated).toBe(true)

  platform.setDevice({ id: THERMOSTAT, conduct: 'obeys' })
  // No push comes from here on; `setAwayValues` goes by what it reads at its deadline.
  emitter.emit('destroy')
  await switchAwayMode(true)
  expect(writes()).toEqual([command, restored, command, pause(true)])
})

test('whoever puts the phone away right after the tap has away mode on', async () => {
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'heating_setpoint', state: '70' }] })
  emitter.emit('destroy') // Leaving closes the socket. A phone would then run no timer until the return.
  const start = performance.now()
  const switched = switchAwayMode(true)
  await until(() => writes().length > 0)
  // Grants `setAwayValues` its hundred reads, with no timer between them.
  appState.changes.raise('background')
  await switched
  expect(writes().at(-1)).toEqual(pause(true))
  // Less than the patience of ten seconds, so the reads and not the deadline have confirmed the
  // values.
  expect(performance.now() - start).toBeLessThan(8000)
})

describe('after a failure the home is as it was', () => {
  const BEDROOM = 2099
  const isAsBefore = () => [THERMOSTAT, BEDROOM].every((id) => read(id).join() === 'cool,68')

  beforeAll(connect)
  afterAll(() => emitter.emit('destroy'))
  beforeEach(() => {
    const { devices = [] } = platform.world.units.find(({ id }) => id === units.everything) ?? {}
    const bedroom = devices.find(({ id }) => id === BEDROOM)
    const thermostat = devices.find(({ id }) => id === THERMOSTAT)
    if (!bedroom && thermostat) devices.push({ ...structuredClone(thermostat), id: BEDROOM, name: 'Bedroom' })
    for (const id of [THERMOSTAT, BEDROOM]) {
      // Earlier tests may leave `paused` true; `isSetByOthers` can notice a switch by somebody
      // else only on a device that was not paused before.
      platform.setDevice({ id, conduct: 'obeys', paused: false })
      platform.changeAtDevice({ id, attributes: before })
    }
  })

  test.each([
    ['a thermostat that is offline', () => platform.setDevice({ id: BEDROOM, online: false })],
    ['a refusal', () => platform.addFault({ on: 'PUT *pause-automations', status: 422, times: 1 })],
  ])('because of %s', async (_why, fail) => {
    hurry()
    fail()
    await switchAwayMode(true)
    expect(screen.getByText('Unable to set Away Mode')).toBeTruthy()
    await until(isAsBefore)
    // The setup before each test resets conduct and pause, but not this.
    platform.setDevice({ id: BEDROOM, online: true })
  })

  test('at once, when a device is refused its away values', async () => {
    // One of the two PATCHes fails. This status counts as an answer, so `setAwayValues` throws
    // before its waiting loop, and the other thermostat gets back what it had.
    platform.addFault({ on: 'PATCH /v2/devices/*', status: 503, times: 1 })
    const start = performance.now()
    await switchAwayMode(true)
    expect(screen.getByText('Unable to set Away Mode')).toBeTruthy()
    expect(performance.now() - start).toBeLessThan(8000)
    await until(isAsBefore)
  })

  const told = (id: number | '*') => platform.received({ on: `PATCH /v2/devices/${id}` }).map(({ body }) => body)
  /** Switches it on a second time once the first try has failed and this many commands have arrived. */
  async function tryTwice(commands: number) {
    const { result } = renderHook(() => usePatchAndPause({ uiElement: 'dashboard', updates }), {
      wrapper: TestProviders,
    })
    const setAway = () => result.current.mutateAsync({ enabled: true, deviceTypes: ['thermostat'] })
    await act(async () => {
      await expect(setAway()).rejects.toThrow()
      // Two are the away values of both thermostats; four include the commands that give each its
      // former ones.
      await until(() => told('*').length >= commands)
      await setAway().catch(() => undefined)
    })
  }

  test.each([
    ['at once', 2],
    ['while the thermostats get back what they had', 4],
  ])('also when the resident has tried again %s, but not if that succeeds', async (_when, commands) => {
    // Both tries fail. The second waits until the former values are sent, then reads them as
    // pending: cool and 68 rather than heat and 58. It thus sends the away values anew and knows
    // what to restore.
    platform.addFault({ on: 'PUT *pause-automations', status: 422, times: 2 })
    platform.addFault({ on: 'PATCH /v2/devices/*', delay: 200 })
    await tryTwice(commands)
    await until(isAsBefore)

    platform.world.received.length = 0
    platform.addFault({ on: 'PUT *pause-automations', status: 422, times: 1 })
    await tryTwice(commands)
    // The last command counts: a late return of the former values would undo the second try.
    for (const id of [THERMOSTAT, BEDROOM]) expect(told(id).at(-1)).toEqual({ attributes: updates.thermostat })
  })

  test('but for a thermostat that does not take it back, which is named', async () => {
    const refused = 'PUT *pause-automations'
    // The delay leaves time to silence the bedroom after it took its away values and before it is
    // told to give them up.
    platform.addFault({ on: refused, status: 422, delay: 1000, times: 1 })
    const failure = switchAwayMode(true)
    // By then all have taken their away values, however slow the machine is.
    await until(() => platform.received({ on: refused }).length > 0)
    platform.setDevice({ id: BEDROOM, conduct: 'silent' })
    await failure
    await until(() => read(THERMOSTAT).join() === 'cool,68')
    hurry()
    // The pattern has Bedroom right after the colon, so the other thermostat must not be named.
    // `findLeftAway` keeps looking for about ten seconds first.
    expect(await screen.findByText(/may remain on: Bedroom$/, {}, { timeout: 15_000 })).toBeTruthy()
  })

  test('but for what the resident has chosen since, though the thermostat has not taken that yet', async () => {
    const refused = 'PUT *pause-automations'
    platform.addFault({ on: refused, status: 422, delay: 1000, times: 1 })
    const failure = switchAwayMode(true)
    await until(() => platform.received({ on: refused }).length > 0)
    platform.setDevice({ id: THERMOSTAT, conduct: 'silent' })
    const chosen = [{ name: 'heating_setpoint', state: '71' }]
    await updateDevice({ id: THERMOSTAT, attributes: chosen })
    await failure
    await until(() => told(BEDROOM).length >= 2)
    // 71 is neither 68 nor 58, the states that away mode accounts for, so the setpoint is left
    // alone and only the mode goes back to cool.
    expect(told(THERMOSTAT).slice(1)).toEqual([{ attributes: chosen }, { attributes: [before[0]] }])
  })
})

test.each([
  ['the devices are being read', 'GET /v3/units/*/devices', 'PATCH /v2/devices/*'],
  ['a device takes its away values', 'PATCH /v2/devices/*', 'PUT *pause-automations'],
])('whoever puts the phone away while %s is not away hours later, on the return', async (_why, on, next) => {
  await enterHome(residents.ana, units.everything)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'heating_setpoint', state: '70' }] })
  platform.addFault({ on, delay: 300, times: 1 })
  const switched = switchAwayMode(true)
  await until(() => platform.received({ on }).length > 0)
  // Far beyond the 15 minutes of `WISH_HOLDS_FOR`. In the first case `expectWanted` throws before
  // anything is sent; in the second it throws after the away values, so they are taken back.
  hurry(8 * 60 * 60_000)
  await switched
  expect(platform.received({ on: next })).toEqual([])
  // The thermostat still gets its former value back. Read after the end, its record would keep Jest waiting for two days.
  await until(() => read(THERMOSTAT)[1] === '70')
  await settled()
})
