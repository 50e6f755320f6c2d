import { wait } from '@habitra/utils'
import { NavigationContainer } from '@react-navigation/native'
import { onlineManager } from '@tanstack/react-query'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { Profiler } from 'react'
import { residents, units, type Platform } from '../../../local-platform'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { analytics } from '../../bridges/analytics/fake'
import { appState } from '../../bridges/appState/fake'
import { language } from '../../bridges/language/fake'
import {
  getUnansweredAttributes,
  getUnitDevices,
  getUnitDevicesQueryKey,
  letSceneFollow,
  updateDevice,
} from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { until } from '../../utils/socket/testSocket'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { DeviceCardItem, DeviceConfigProvider, useDeviceMutation } from '.'

const [LOCK, THERMOSTAT, VALVE] = [3101, 3104, 3116]
const queryKey = getUnitDevicesQueryKey(units.devices)
let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana, units.devices)
})
beforeEach(() => {
  platform.clearFaults()
  platform.world.received.length = 0
  client.removeQueries({ queryKey })
})

const show = (id: number) =>
  render(
    <NavigationContainer>
      <DeviceConfigProvider uiElement="smart home">
        <DeviceCardItem id={id} />
      </DeviceConfigProvider>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
const commands = () => platform.received({ on: 'PATCH /v2/devices/*' }).map(({ body }) => body)

test('a refused command is told and counted, and the lock shows what it is', async () => {
  platform.addFault({ on: 'PATCH /v2/devices/*', status: 500 })
  show(LOCK)
  fireEvent.press(await screen.findByRole('button', { name: 'Unlock' }))
  expect(screen.getByText('Unlocking...')).toBeTruthy()
  expect(await screen.findByText('Action failed. Please try again.')).toBeTruthy()
  expect(screen.getByText('Locked')).toBeTruthy()

  const [command, banner] = analytics.state.events.slice(-2)
  expect(command).toMatchObject({ name: 'device_unlocked', parameters: { ui_element: 'smart home - Lock' } })
  expect(banner).toMatchObject({
    name: 'actionfailed_banner',
    parameters: {
      description: 'Resident pressed entry_control - locked',
      ui_element: 'Smart Home - Error Banner',
    },
  })
})

test('after a return a card takes commands at once, but says nothing of the door before a new reading', async () => {
  client.setQueryData(queryKey, await getUnitDevices(units.devices))
  appState.changes.raise('active')
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
  platform.addFault({ on: 'GET /v3/units/*/devices', delay: 300, times: 1 })
  show(LOCK)
  expect(await screen.findByText('Loading')).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Lock' })).toBeEnabled()
  expect(screen.queryByText('Locked')).toBeNull()
  expect(await screen.findByText('Unlocked')).toBeTruthy()
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'true' }] })
})

test('a door can be locked though its unit can not be read', async () => {
  client.removeQueries({ queryKey: ['unit'] })
  platform.addFault({ on: 'GET /v1/units/*', status: 500 })
  show(LOCK)
  expect(await screen.findByRole('button', { name: 'Lock' })).toBeEnabled()
})

test('a card whose device can no longer be read says nothing of the door', async () => {
  show(LOCK)
  expect(await screen.findByText('Locked')).toBeTruthy()
  onlineManager.setOnline(false)
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
  act(() => void client.invalidateQueries({ queryKey }))
  expect(await screen.findByText('Loading')).toBeTruthy()
  onlineManager.setOnline(true)
  expect(await screen.findByText('Unlocked')).toBeTruthy()
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'true' }] })
})

test('news of one device redraws its card alone', async () => {
  const drawn = jest.fn()
  render(
    <NavigationContainer>
      <DeviceConfigProvider uiElement="smart home">
        {[LOCK, VALVE].map((id) => (
          <Profiler key={id} id={String(id)} onRender={drawn}>
            <DeviceCardItem id={id} />
          </Profiler>
        ))}
      </DeviceConfigProvider>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  await screen.findByText('Locked')
  await screen.findByText('No Leak, Open')
  drawn.mockClear()
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
  void client.invalidateQueries({ queryKey })
  expect(await screen.findByText('Unlocked')).toBeTruthy()
  expect(new Set(drawn.mock.calls.map(([id]) => id))).toEqual(new Set([String(LOCK)]))
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'true' }] })
})

test('cards speak Spanish', async () => {
  language.state.tag = 'es-US'
  show(LOCK)
  expect(await screen.findByRole('button', { name: 'Desbloquear' })).toBeTruthy()
  expect(screen.getByText('Bloqueado')).toBeTruthy()
  language.state.tag = 'en-US'
})

test('a device that has no card leaves its place empty', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const valve = platform.world.units.find(({ id }) => id === units.devices)?.devices.find(({ id }) => id === VALVE)
  Object.assign(valve ?? {}, { type: 'sensor_alarm' })
  show(VALVE)
  await waitFor(() => expect(warn).toHaveBeenCalled())
  expect(screen.queryByText('Main Valve')).toBeNull()
  Object.assign(valve ?? {}, { type: 'sensor_flow' })
  warn.mockRestore()
})

describe('a command', () => {
  async function command(id: number, ...changes: [name: string, state: string][]) {
    const { result } = renderHook(() => useDeviceMutation(id), { wrapper: TestProviders })
    const attributes = changes.map(([name, state]) => ({ name, state }))
    return act(() => result.current.mutateAsync({ attributes }))
  }
  test('with nothing to change stays here', async () => {
    show(THERMOSTAT)
    await waitFor(() => expect(client.getQueryData(queryKey)).toBeDefined())
    expect(await command(THERMOSTAT, ['heating_setpoint', '68'], ['mode', 'cool'], ['fan_mode', 'auto'])).toBeNull()
    expect(commands()).toEqual([])
  })

  test('goes out to a thermostat that was last read long ago, whatever it read then', async () => {
    show(THERMOSTAT)
    await waitFor(() => expect(client.getQueryData(queryKey)).toBeDefined())
    platform.addFault({ on: 'GET /v3/units/*/devices', delay: 300, times: 1 })
    appState.changes.raise('active')
    await command(THERMOSTAT, ['mode', 'cool'], ['fan_mode', 'auto'])
    expect(commands()).toHaveLength(1)
  })

  test('to a valve goes out whatever it reads, without the leak', async () => {
    show(VALVE)
    await screen.findByText('No Leak, Open')
    await command(VALVE, ['open', 'true'], ['leak', 'false'])
    expect(commands()).toEqual([{ attributes: [{ name: 'open', state: 'true' }] }])
  })

  test('reaches the device after those that were given before, whoever gave them', async () => {
    platform.addFault({ on: 'PATCH /v2/devices/*', delay: 300, times: 1 })
    const { result } = renderHook(() => useDeviceMutation(LOCK), { wrapper: TestProviders })
    const change = (id: number, name: string, state: string) => ({ id, attributes: [{ name, state }] })
    await act(async () => {
      const unlock = result.current.mutateAsync(change(LOCK, 'locked', 'false'))
      await until(() => commands().length > 0)
      await Promise.all([
        unlock,
        updateDevice(change(LOCK, 'locked', 'true')),
        updateDevice(change(VALVE, 'open', 'true')),
      ])
    })
    const sent = platform.received({ on: 'PATCH /v2/devices/*' }).map(({ path, body }) => [path.split('/').pop(), body])
    expect(sent).toEqual(
      [change(LOCK, 'locked', 'false'), change(VALVE, 'open', 'true'), change(LOCK, 'locked', 'true')].map(
        ({ id, attributes }) => [String(id), { attributes }],
      ),
    )
  })

  test('of a thermostat that has not answered the one before repeats it', async () => {
    show(THERMOSTAT)
    await waitFor(() => expect(client.getQueryData(queryKey)).toBeDefined())
    platform.setDevice({ id: THERMOSTAT, conduct: 'silent' })
    await command(THERMOSTAT, ['cooling_setpoint', '77'], ['fan_mode', 'on'])
    await command(THERMOSTAT, ['cooling_setpoint', '76'], ['fan_mode', 'on'])
    const attributes = [['cooling_setpoint', '76'], ['fan_mode', 'on']].map(([name, state]) => ({ name, state })) // prettier-ignore
    expect(commands().at(-1)).toEqual({ attributes })
  })

  test('shows what became of it without the socket, also when its own card has gone', async () => {
    const { findByText } = show(LOCK)
    await findByText('Locked')
    const { result, unmount } = renderHook(() => useDeviceMutation(LOCK), { wrapper: TestProviders })
    await act(() => result.current.mutateAsync({ attributes: [{ name: 'locked', state: 'false' }] }))
    unmount()
    expect(await findByText('Unlocked', {}, { timeout: 4500 })).toBeTruthy()
    platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'true' }] })
  })

  test('without an answer has the door looked at, though the socket seems to be there and another one is answered', async () => {
    getDefaultStore().set(socketConnectedAtom, true)
    const { findByText } = show(LOCK)
    await findByText('Locked')
    const { result } = renderHook(() => useDeviceMutation(LOCK), { wrapper: TestProviders })
    const unlock = () => result.current.mutateAsync({ attributes: [{ name: 'locked', state: 'false' }] })
    platform.addFault({ on: 'PATCH /v2/devices/*', delay: 300, times: 1 })
    await act(async () => {
      const answered = unlock()
      await until(() => commands().length > 0)
      platform.addFault({ on: 'PATCH /v2/devices/*', delay: 5000, times: 1 })
      void unlock()
      await answered
    })
    platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
    expect(await findByText('Unlocked', {}, { timeout: 4500 })).toBeTruthy()
    platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'true' }] })
    act(() => getDefaultStore().set(socketConnectedAtom, false))
  })

  test('makes up for the read that it has broken off', async () => {
    const { findByText } = show(LOCK)
    await findByText('Locked')
    platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
    platform.addFault({ on: 'GET /v3/units/*/devices', delay: 300, times: 1 })
    void client.invalidateQueries({ queryKey })
    await command(VALVE, ['open', 'false'])
    expect(await findByText('Unlocked')).toBeTruthy()
  })
})

test('a scene comes after what was tapped on a card just before it, and changes nothing once refused', async () => {
  show(LOCK)
  fireEvent.press(await screen.findByRole('button', { name: 'Unlock' }))
  const heat = { name: 'mode', state: 'heat' }
  const states = [
    { id: LOCK, attributes: [{ name: 'locked', state: 'true' }] },
    { id: THERMOSTAT, attributes: [heat] },
  ]
  const play = async () => {
    expect(commands()).toEqual([{ attributes: [{ name: 'locked', state: 'false' }] }])
    expect(getUnansweredAttributes(THERMOSTAT)).toContainEqual(heat)
    throw new Error('Refused')
  }
  await act(() => expect(letSceneFollow(states, play)).rejects.toThrow('Refused'))
  expect(getUnansweredAttributes(THERMOSTAT)).not.toContainEqual(heat)
})

test('what a changed scene still sets as before is asked for once, and answered once', async () => {
  show(THERMOSTAT)
  await waitFor(() => expect(client.getQueryData(queryKey)).toBeDefined())
  const heat = { id: THERMOSTAT, attributes: [{ name: 'mode', state: 'heat' }] }
  const lock = { id: LOCK, attributes: [{ name: 'locked', state: 'true' }] }
  await letSceneFollow([heat], async (correct) => correct([heat, lock]))
  platform.changeAtDevice(heat)
  await act(() => client.invalidateQueries({ queryKey }))
  expect(getUnansweredAttributes(THERMOSTAT)).not.toContainEqual(heat.attributes[0])
})

test('a scene that another phone has just changed counts as it is played, but not against a later tap', async () => {
  const change = (id: number, name: string, state: string) => ({ id, attributes: [{ name, state }] })
  const [locked, unlocked, heat] = [
    change(LOCK, 'locked', 'true'),
    change(LOCK, 'locked', 'false'),
    change(THERMOSTAT, 'mode', 'heat'),
  ]
  await letSceneFollow([], async (correct) => {
    await wait(2)
    const tap = updateDevice(unlocked)
    correct([locked, heat])
    expect(getUnansweredAttributes(LOCK)).toEqual(unlocked.attributes)
    expect(getUnansweredAttributes(THERMOSTAT)).toContainEqual(heat.attributes[0])
    await tap
  })
})
