import { act, renderHook, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { residents, units, type Platform } from '../../../local-platform'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { until } from '../../utils/socket/testSocket'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { KeptUnitContext } from '../../utils/units'
import { useAreReadingsCurrent, useUnitDevice, useUnitDevicesQuery } from '.'

const [LOCK, THERMOSTAT] = [2001, 2002]
let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana, units.everything)
})

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })
const lock = (state: string) => platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state }] })
const readAgain = () => act(() => client.invalidateQueries({ queryKey: devicesQueryKey }))

test('a view of one device draws again only when that device changes', async () => {
  const drawings = { [LOCK]: 0, [THERMOSTAT]: 0 }
  const card = (id: number) => () => {
    drawings[id] = (drawings[id] ?? 0) + 1
    return useUnitDevice(id).data
  }
  const { result } = render(card(LOCK))
  render(card(THERMOSTAT))
  await waitFor(() => expect(result.current?.id).toBe(LOCK))
  const before = { ...drawings }

  const locked = result.current?.attributes?.find(({ name }) => name === 'locked')?.last_read_state
  lock(locked === 'true' ? 'false' : 'true')
  await readAgain()
  await readAgain()
  expect(drawings).toEqual({ ...before, [LOCK]: (before[LOCK] ?? 0) + 1 })
})

test('a screen that opens reads devices of some seconds ago again, though the socket is there', async () => {
  act(() => getDefaultStore().set(socketConnectedAtom, true))
  const [query] = client.getQueryCache().findAll({ queryKey: devicesQueryKey })
  query?.setState({ dataUpdatedAt: Date.now() - 6000 })
  platform.setDevice({ id: LOCK, online: false })
  const { result } = render(() => useUnitDevice(LOCK).data?.online)
  await waitFor(() => expect(result.current).toBe(false))
  platform.setDevice({ id: LOCK, online: true })
  act(() => getDefaultStore().set(socketConnectedAtom, false))
})

test('a screen that stays in the home that was left, such as an alarm, does not set off reads of both without end', async () => {
  const useDevices = () => [useAreReadingsCurrent(), useUnitDevicesQuery().isSuccess]
  const { result } = render(useDevices)
  const left = renderHook(useDevices, {
    wrapper: ({ children }) => (
      <TestProviders>
        <KeptUnitContext value={{ unitId: units.plain }}>{children}</KeptUnitContext>
      </TestProviders>
    ),
  })
  await waitFor(() => expect(left.result.current).toContain(true))
  await settled()
  expect(result.current).toEqual([true, true])
})

describe('as time goes by', () => {
  const reads = () => platform.received({ on: 'GET /v3/units/*/devices' }).length
  const others = ['setTimeout', 'clearTimeout', 'setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask', 'Date', 'performance'] as const // prettier-ignore

  beforeEach(() => jest.useFakeTimers({ doNotFake: [...others] }))

  test('the list is read every ten seconds, with the socket every minute, once for all who show it', async () => {
    render(() => [useUnitDevicesQuery(), useUnitDevice(LOCK)])
    const before = reads()
    act(() => jest.advanceTimersByTime(10_000))
    await act(() => until(() => reads() > before && !client.isFetching()))
    expect(reads()).toBe(before + 1)

    act(() => getDefaultStore().set(socketConnectedAtom, true))
    act(() => jest.advanceTimersByTime(59_000))
    expect(client.isFetching()).toBe(0)
    act(() => jest.advanceTimersByTime(1000))
    expect(client.isFetching()).toBe(1)
    await act(() => until(() => !client.isFetching()))
  })

  test('a lock that is back some seconds after its hub is shown so within ten, though nobody tells of it', async () => {
    act(() => getDefaultStore().set(socketConnectedAtom, true))
    const { result } = render(() => useUnitDevice(LOCK).data?.online)
    platform.setDevice({ id: LOCK, online: false })
    await readAgain()
    await act(() => until(() => result.current === false))
    platform.setDevice({ id: LOCK, online: true })
    act(() => jest.advanceTimersByTime(10_000))
    await act(() => until(() => result.current === true))
    act(() => getDefaultStore().set(socketConnectedAtom, false))
  })
})
