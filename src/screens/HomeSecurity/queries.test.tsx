import type { DeviceRecord } from '@habitra/device-kit'
import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { useAreReadingsCurrent } from '../../hooks/devices'
import { getUnitsQueryKey } from '../../hooks/units'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { appState } from '../../bridges/appState/fake'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import {
  getSecuritySystemEventsQueryKey,
  getSecuritySystemQueryKey,
  useFirstSecurityEvent,
  useResolveSecuritySystem,
  useSecuritySystem,
  useSecuritySystemMutation,
  useWithClosedDoor,
} from './queries'

const BALCONY_DOOR = 2006
let platform: Platform

beforeAll(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, units.everything)
})

const arm = jest.fn()
beforeEach(() => arm.mockClear())

const useSystem = () => ({
  system: useSecuritySystem().data,
  event: useFirstSecurityEvent(),
  door: useWithClosedDoor(arm, 'Nobody knows'),
  isCurrent: useAreReadingsCurrent(),
  update: useSecuritySystemMutation(),
  resolve: useResolveSecuritySystem(),
})

test('without an event a home whose devices cannot be read is armed all the same', async () => {
  platform.addFault({ on: 'GET /v3/units/*/devices', status: 429 })
  const { result } = renderHook(useSystem, { wrapper: TestProviders })
  await act(() => result.current.door.start())
  expect(arm).toHaveBeenCalledTimes(1)
  platform.clearFaults()
})

test('a door that opens while the home is armed sets off the alarm, and resolving ends it', async () => {
  const { result } = renderHook(useSystem, { wrapper: TestProviders })
  await waitFor(() => expect(result.current.system?.status).toBe('disarmed'))
  await act(() => result.current.update.mutateAsync({ status: 'armed' }))
  await waitFor(() => expect(result.current.system?.status).toBe('armed'))

  platform.changeAtDevice({ id: BALCONY_DOOR, attributes: [{ name: 'contact_broken', state: 'true' }] })
  await act(() => client.invalidateQueries())
  await waitFor(() => expect(result.current).toMatchObject({ event: { device_id: BALCONY_DOOR } }))
  expect(result.current.system?.status).toBe('triggered')

  const expectWarning = async (isOpen = true) => {
    arm.mockClear()
    await act(() => result.current.door.start())
    expect(result.current.door.warning.visible).toBe(isOpen)
    expect(arm).toHaveBeenCalledTimes(isOpen ? 0 : 1)
    act(() => result.current.door.warning.onClose())
  }
  await expectWarning()
  // Pressed at once, while the news of the door is still on its way.
  const eventsKey = getSecuritySystemEventsQueryKey(units.everything)
  platform.addFault({ on: 'GET *events', delay: 300, times: 1 })
  act(() => void client.setQueryData(eventsKey, { security_system_events: [] }))
  act(() => void client.invalidateQueries({ queryKey: eventsKey }))
  await expectWarning()

  platform.addFault({ on: 'GET *', status: 429 })
  act(() => appState.changes.raise('active'))
  // Nobody knows how it is now, but it was open when it was last read.
  expect(result.current.isCurrent).toBe(false)
  await expectWarning()
  const devicesKey = getUnitDevicesQueryKey(units.everything)
  const held = client.getQueryData<DeviceRecord[]>(devicesKey)
  act(
    () =>
      void client.setQueryData(
        devicesKey,
        held?.filter(({ id }) => id !== BALCONY_DOOR),
      ),
  )
  await expectWarning(false)
  act(() => void client.setQueryData(devicesKey, held))
  act(() => void client.setQueryData(eventsKey, { security_system_events: [] }))
  await expectWarning(false)
  platform.clearFaults()

  platform.addFault({ on: 'PUT *resolve', status: 500, times: 1 })
  await act(() => expect(result.current.resolve.mutateAsync()).rejects.toThrow())
  expect(screen.getByText('Error arming the system')).toBeTruthy()
  await act(() => result.current.resolve.mutateAsync())
  await waitFor(() => expect(result.current.system?.status).toBe('armed'))
})

test('the switch moves at once and goes back when the platform refuses; armed is said by the platform alone', async () => {
  const seen: object[] = []
  const { result } = renderHook(
    () => {
      const shown = useSystem()
      if (shown.system) seen.push(shown.system)
      return shown
    },
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.system).toEqual({ status: 'armed', enabled: true }))
  platform.addFault({ on: 'PATCH *security-system', status: 500 })
  for (const update of [{ status: 'disarmed' as const }, { enabled: false }]) {
    await act(() => expect(result.current.update.mutateAsync(update)).rejects.toThrow())
  }
  await waitFor(() => expect(result.current.system).toEqual({ status: 'armed', enabled: true }))
  expect(seen).toContainEqual({ status: 'armed', enabled: false })
  expect(seen).not.toContainEqual(expect.objectContaining({ status: 'disarmed' }))
})

test('an alarm that is read while the system is being switched off stays when that fails', async () => {
  const queryKey = getSecuritySystemQueryKey(units.everything)
  await client.cancelQueries()
  platform.addFault({ on: '* *security-system', status: 500, delay: 300 })
  client.setQueryData(queryKey, { status: 'armed', enabled: true })
  const { result } = renderHook(useSecuritySystemMutation, { wrapper: TestProviders })
  const change = result.current.mutateAsync({ enabled: false })
  await waitFor(() => expect(client.getQueryData(queryKey)).toMatchObject({ enabled: false }))
  client.setQueryData(queryKey, { status: 'triggered', enabled: true })
  await act(() => expect(change).rejects.toThrow())
  expect(client.getQueryData(queryKey)).toEqual({ status: 'triggered', enabled: true })
})

test('a lost or unreadable reply changes nothing, and a system that somebody else switches off is off here, too', async () => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  platform.clearFaults()
  Object.assign(home?.security ?? {}, { status: 'triggered', enabled: true })
  const { result } = renderHook(useSystem, { wrapper: TestProviders })
  await act(() => client.invalidateQueries())
  await waitFor(() => expect(result.current.system?.status).toBe('triggered'))
  platform.addFault({ on: 'PUT *resolve', cutOff: true, times: 1 })
  await act(() => result.current.resolve.mutateAsync())
  await waitFor(() => expect(result.current.system?.status).toBe('armed'))

  const queryKey = getSecuritySystemQueryKey(units.everything)
  for (const body of [{}, { enabled: true, status: 'asleep' }]) {
    platform.addFault({ on: 'GET *security-system', status: 200, body, times: 1 })
    await act(() => client.invalidateQueries({ queryKey }))
    expect(client.getQueryData(queryKey)).toEqual({ status: 'armed', enabled: true })
  }

  Object.assign(home?.security ?? {}, { status: 'triggered' })
  await act(() => client.invalidateQueries({ queryKey }))
  await waitFor(() => expect(result.current.system?.status).toBe('triggered'))
  // Somebody else ends the alarm.
  Object.assign(home?.security ?? {}, { status: 'disarmed' })
  await waitFor(() => expect(result.current.system?.status).toBe('disarmed'), { timeout: 8000 })

  Object.assign(home?.security ?? {}, { enabled: false })
  await act(() => client.invalidateQueries({ queryKey: getUnitsQueryKey() }))
  await act(() => client.invalidateQueries({ queryKey }))
  await waitFor(() => expect(result.current.system?.enabled).toBe(false))
})

const fakeTimers = () =>
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] })

const count = (on: string) => platform.received({ on }).length
const reach = (on: string, before = count(on)) =>
  act(async () => {
    while (count(on) === before) await new Promise(setImmediate)
  })

test('an alarm that goes off while the reply to "Arm" is lost can soon be ended', async () => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  Object.assign(home?.security ?? {}, { status: 'disarmed', enabled: true })
  const { result } = renderHook(useSystem, { wrapper: TestProviders })
  await act(() => client.invalidateQueries())
  platform.addFault({ on: 'PATCH *security-system', delay: 60_000, times: 1 })
  fakeTimers()
  const arming = result.current.update.mutateAsync({ status: 'armed' })
  await reach('PATCH *security-system')
  Object.assign(home?.security ?? {}, { status: 'triggered' })
  await act(() => jest.advanceTimersByTimeAsync(15_000))
  jest.useRealTimers()
  expect(await act(() => arming)).toMatchObject({ status: 'triggered' })
})

test('an ignored alarm holds up no other command for long when the home is slow to tell how it is', async () => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  Object.assign(home?.security ?? {}, { status: 'triggered', enabled: true })
  const { result } = renderHook(useSystem, { wrapper: TestProviders })
  await act(() => client.invalidateQueries())
  await waitFor(() => expect(result.current.system?.status).toBe('triggered'))
  platform.addFault({ on: 'GET *security-system', delay: 60_000 })
  fakeTimers()
  act(() => result.current.resolve.mutate())
  await reach('PUT *resolve')
  await reach('GET *security-system')
  expect(client.isMutating()).toBe(1)
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(client.isMutating()).toBe(0)
})

test('whoever puts the phone away while the door is being read is not armed in hours later, on the return', async () => {
  platform.clearFaults()
  platform.changeAtDevice({ id: BALCONY_DOOR, attributes: [{ name: 'contact_broken', state: 'false' }] })
  const { result } = renderHook(useSystem, { wrapper: TestProviders })
  await act(() => client.invalidateQueries())
  await waitFor(() => expect(result.current.isCurrent).toBe(true))
  platform.addFault({ on: 'GET *events', delay: 600_000 })
  fakeTimers()
  act(() => void client.invalidateQueries({ queryKey: getSecuritySystemEventsQueryKey(units.everything) }))
  await reach('GET *events')
  const start = result.current.door.start()
  jest.setSystemTime(Date.now() + 8 * 60 * 60_000) // The phone's timers have stood still.
  await act(() => jest.advanceTimersByTimeAsync(8000))
  await act(() => start)
  jest.useRealTimers()
  expect(arm).not.toHaveBeenCalled()
  expect(screen.getByText('Nobody knows')).toBeTruthy()
})
