import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { resetBridges } from '../../bridges/fakes'
import { logEvent } from '../../utils/analytics'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { setCurrentUnit, unitCell, useUnitInfo } from '../../utils/units'
import {
  getUnitsQueryKey,
  useCurrentUnitListType,
  useFreshUnit,
  useGetIDsForAnalytics,
  useUnitsQuery,
  useUpdateUnitMutation,
} from '.'

let platform: Platform

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  platform = await enterHome(residents.ana)
})
afterEach(() => {
  platform.clearFaults()
  client.clear()
})

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

test('events tell the group and organisation of the current unit', async () => {
  const { result } = render(() => {
    useGetIDsForAnalytics()
    return useCurrentUnitListType()
  })
  logEvent({ name: 'early', description: '', uiElement: '' })
  await act(() => setCurrentUnit({ unitId: units.plain }))
  await waitFor(() => expect(result.current?.id).toBe(units.plain))
  logEvent({ name: 'later', description: '', uiElement: '' }, { description: 'its own', starRating: 4 })

  expect(analytics.state.events).toMatchObject([
    { name: 'early', parameters: { hb_group: undefined, hb_org: undefined } },
    { name: 'later', parameters: { description: 'its own', starRating: 4, hb_group: '31', hb_org: '7' } },
  ])
})

test('a change of the unit shows in the list, also when that can’t be read again, and a failed one in a banner until the next try', async () => {
  await setCurrentUnit({ unitId: units.everything })
  const { result } = render(() => ({ unit: useCurrentUnitListType(), update: useUpdateUnitMutation() }))
  await waitFor(() => expect(result.current.unit).toBeDefined())
  const subscribed = !result.current.unit?.energystar_email_enabled

  platform.addFault({ on: 'GET /v3/units', status: 500 })
  act(() => result.current.update.mutate({ energystar_email_enabled: subscribed }))
  await waitFor(() => expect(result.current.unit?.energystar_email_enabled).toBe(subscribed))

  platform.addFault({ on: 'PATCH /v2/units/*', status: 500 })
  act(() => result.current.update.mutate({ energystar_email_enabled: false }))
  await screen.findByText('An error occurred')
  platform.clearFaults()
  platform.addFault({ on: 'PATCH /v2/units/*', cutOff: true })
  await act(() => result.current.update.mutateAsync({ energystar_email_enabled: true }))
  expect(screen.queryByText('An error occurred')).toBeNull()
})

test('a choice of the unit that failed gets another try with the next read of the units', async () => {
  resetBridges()
  unitCell.bust()
  platform.addFault({ on: 'GET /v3/units', status: 429 })
  const { result } = render(() => ({ info: useUnitInfo(), units: useUnitsQuery() }))
  await waitFor(() => expect(result.current.info.status).toBe('error'))

  platform.clearFaults()
  await act(() => result.current.units.onRefresh())
  await waitFor(() => expect(result.current.info.status).toBe('success'))
})

test('a screen for what residents change of their unit shows at once what another phone has changed', async () => {
  await setCurrentUnit({ unitId: units.everything })
  const before = render(useFreshUnit)
  await waitFor(() => expect(before.result.current).toBeDefined())
  before.unmount()
  client.setQueryData(getUnitsQueryKey(), (list: object) => list, { updatedAt: Date.now() - 10_000 })
  const home = platform.world.units.find(({ id }) => id === units.everything)
  Object.assign(home?.communityWifi ?? {}, { resident_psk: 'Evening-Tea-8' })
  const { result } = render(useFreshUnit)
  await waitFor(() => expect(result.current?.group.community_wifi?.resident_psk).toBe('Evening-Tea-8'))
})
