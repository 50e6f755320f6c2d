import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { ringKeys, useRingActivityRecording, useRingDevice, useRingDevices } from '.'
import { residents, units, type Platform } from '../../../local-platform'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { unitsApi } from '../../utils/units'
import { useAllDevices } from '../allDevices'
import { useUnitQuery } from '../units'

let platform: Platform

beforeAll(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
})
beforeEach(async () => {
  platform = await enterHome(residents.ana, units.everything)
})

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

test('cameras stand by type and name behind the devices, those of an unknown type nowhere', async () => {
  const camera = (kind: string, description?: string) => ({ id: description?.length ?? 8, kind, description })
  const nameless = { id: '4', kind: 'doorbell', description: { en: 'Hall' }, battery_life: { percent: 90 } }
  const devices = {
    alarms: null,
    chimes: [camera('chime', 'Hall')],
    doorbells: [
      camera('doorbell', 'bell 1'),
      camera('doorbell_v3'),
      camera('lpd_v1', 'Porch'),
      { kind: 'doorbell' },
      nameless,
    ],
    stickup_cams: [camera('hp_cam_v1', 'Back floodlight'), camera('stickup_cam', 'Garage camera')],
  }
  platform.addFault({ on: 'GET /v1/ring/devices', status: 200, body: { devices } })
  const { result } = render(() => ({ rings: useRingDevices(), all: useAllDevices() }))
  await waitFor(() => expect(result.current.all.isSuccess).toBe(true))
  const names = result.current.rings.data?.map(({ description }) => description)
  expect(names).toEqual(['Porch', 'bell 1', undefined, undefined, 'Garage camera', 'Back floodlight', 'Hall'])
  expect(result.current.rings.data?.every(({ battery_life }) => battery_life === undefined)).toBe(true)
  const devicesOfHome = platform.world.units.find(({ id }) => id === units.everything)?.devices ?? []
  expect(result.current.all.data).toHaveLength(devicesOfHome.length + 6)

  const { result: one } = render(() => useRingDevice('Porch'.length))
  expect(one.current.data).toMatchObject({ type: 'doorbell', isRingDevice: true })
})

test('the list follows what has been learnt of one camera', async () => {
  const [camera] = platform.world.units.find(({ id }) => id === units.everything)?.cameras ?? []
  const { result } = render(() => ({ list: useRingDevices(), one: useRingDevice(camera?.camera.id) }))
  await waitFor(() => expect(result.current.list.data).toHaveLength(2))
  Object.assign(camera?.camera ?? {}, { alerts: { connection: 'offline' } })
  await act(() => result.current.one.refetch())
  const connections = () => result.current.list.data?.map(({ alerts }) => alerts?.connection)
  await waitFor(() => expect(connections()).toEqual(['offline', 'online']))
})

const useUnitAndCameras = () => ({ unit: useUnitQuery(), cameras: useRingDevices() })

test.each<[string, (read: ReturnType<typeof useUnitAndCameras>) => Promise<unknown>]>([
  ['their own refresh', ({ cameras }) => cameras.onRefresh()],
  ['the next read of the unit', ({ unit }) => unit.refetch()],
])('cameras that the unit gets later come with %s', async (_why, read) => {
  const data = await unitsApi.getUnit(units.everything)
  const body = { data: { ...data.data, ring_enabled: false } }
  platform.addFault({ on: 'GET /v1/units/*', status: 200, body, times: 1 })
  const { result } = render(useUnitAndCameras)
  await waitFor(() => expect(result.current.unit.data?.data.ring_enabled).toBe(false))
  await act(() => result.current.cameras.refetch())
  await waitFor(() => expect(result.current.cameras.data).toEqual([]))
  await act(() => read(result.current))
  await waitFor(() => expect(result.current.cameras.data).not.toHaveLength(0))
})

test('a platform without cameras for the resident is no failure', async () => {
  platform.addFault({ on: 'GET /v1/ring/devices', status: 401 })
  const { result } = render(() => useRingDevices())
  await waitFor(() => expect(result.current.data).toEqual([]))
})

test.each([
  ['is refused', { status: 429 }],
  ['has no address', { status: 200, body: { url: null } }],
])('a clip that %s says so', async (_why, fault) => {
  client.setQueryDefaults(ringKeys.all, { retryDelay: 0 })
  platform.addFault({ on: 'GET *recording', ...fault })
  render(() => useRingActivityRecording(1))
  await waitFor(() => expect(screen.getByText('Error showing recording for this activity')).toBeTruthy())
  await act(async () => {})
})
