import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { hubApi } from '../../utils/hubs'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useHubQuery, useHubRebootMutation } from '.'

const unitId = units.everything
let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana)
})

test('a hub is found by its unit, and a unit without one reads nothing', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  platform.addFault({ on: 'GET /v2/hubs', change: { '1': null }, times: 2 })
  const [hubId, none] = [await hubApi.getHubByUnit(unitId), await hubApi.getHubByUnit(units.plain)]
  expect(none).toBeUndefined()
  const { result } = renderHook(() => [useHubQuery(hubId), useHubQuery(none)], { wrapper: TestProviders })
  await waitFor(() => expect(result.current[0]?.data?.unit_id).toBe(unitId))
  expect(result.current[1]?.fetchStatus).toBe('idle')
})

test('without a reply the hub tells whether it reboots, as far as it can', async () => {
  const { result } = renderHook(() => useHubRebootMutation(), { wrapper: TestProviders })
  platform.addFault({ on: 'POST *reboot', noReply: true, times: 2 })
  platform.setHub({ unit_id: unitId, online: false })
  await act(() => result.current.mutateAsync({ unitId }))
  expect(screen.queryByText(/reboot/)).toBeNull()
  await act(() => expect(result.current.mutateAsync({ unitId, minutesInFuture: 15 })).rejects.toThrow())
  expect(screen.getByText(/may still reboot soon/)).toBeTruthy()
  platform.setHub({ unit_id: unitId, online: true })
  platform.world.received.length = 0
})

test('a reboot happens at once or later, or a banner says that it does not', async () => {
  const { result } = renderHook(() => useHubRebootMutation(), { wrapper: TestProviders })
  await act(() => result.current.mutateAsync({ unitId, minutesInFuture: 0 }))
  await act(() => result.current.mutateAsync({ unitId, minutesInFuture: 5 }))
  expect(platform.received({ on: 'POST *reboot' }).map(({ query }) => query)).toEqual([{}, { minutes_in_future: '5' }])

  await act(() => expect(result.current.mutateAsync({ unitId: units.plain })).rejects.toThrow())
  expect(screen.getByText('Error rebooting Hub')).toBeTruthy()
  await act(() => result.current.mutateAsync({ unitId }))
  expect(screen.queryByText('Error rebooting Hub')).toBeNull()
})

test('a reboot that is asked for on two pages before the platform has answered is one', async () => {
  platform.world.received.length = 0
  platform.addFault({ on: 'POST *reboot', delay: 200 })
  await Promise.all([hubApi.rebootHub(unitId), hubApi.rebootHub(unitId)])
  expect(platform.received({ on: 'POST *reboot' })).toHaveLength(1)
  await hubApi.rebootHub(unitId)
  expect(platform.received({ on: 'POST *reboot' })).toHaveLength(2)
})
