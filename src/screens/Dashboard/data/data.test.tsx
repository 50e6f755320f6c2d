/*
 * Tests how a dashboard gets its first widgets, from the plain function `addPrimaryWidgets` up to
 * the hooks that run against a local platform. The tables at the top feed it layouts made by hand.
 * Most later tests render `useHome`, which chains the hooks as the screen does, and compare two
 * things: the widgets that are drawn and the `PATCH` requests that the platform received. The two
 * can differ, as a widget may be drawn before its layout may be stored. Faults are added before
 * the hooks render, so that their reads meet them.
 */
import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units, type Platform } from '../../../../local-platform'
import { useUnitDevice } from '../../../hooks/devices'
import { PersonaContextProvider, useHasRentPay } from '../../../hooks/persona'
import { useUnitQuery } from '../../../hooks/units'
import { devicesQueryKey } from '../../../utils/devices'
import { client } from '../../../utils/queryClient'
import { enterHome, settled } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { setCurrentUnit } from '../../../utils/units'
import { getDashboardWidgetKey, type DashboardWidget, type UserPreferences } from '../../../utils/userPreferences'
import { useSecuritySystem } from '../../HomeSecurity'
import { useHomeScreenData, usePrimaryWidgets, type HomeScreenStatus } from '.'
import { addPrimaryWidgets } from './primaryWidgets'

const LOCK = 2001
const PATCH = 'PATCH *resident-preferences'
let platform: Platform

beforeAll(async () => {
  for (const level of ['log', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
})
beforeEach(async () => {
  platform = await enterHome(residents.ana)
})

const layout = (primaryWidgets: string[], widgets: object[]): UserPreferences => ({
  version: 3,
  last_updated: '2025-03-04T21:05:00.000Z',
  dashboard: { primaryWidgets, scenes: [], widgets: widgets as DashboardWidget[] },
})
/**
 * Brings four widgets by itself: rent, messages, access and device 7. `access_pass` isn't offered,
 * and `packages` is offered but has no place of its own, so it only appears where a layout already
 * holds it.
 */
const unit = {
  status: 'ready' as HomeScreenStatus,
  offer: { my_access: true, access_pass: false, broadcast_messages: true, rent_pay: true, packages: true },
  deviceIds: [7],
}
const PACKAGES = { category: 'community', type: 'packages' }
/**
 * The keys of those four. `slice(0, 3)` leaves the device as the only new one, `slice(1)` leaves
 * the rent.
 */
const everyKey = [
  'community - rent_pay',
  'community - broadcast_messages',
  'access - my_access',
  'smart_home_devices - device - 7',
]

// In the last case the rent's key isn't recorded, but its widget is already on the dashboard. That
// makes it known, so the layout gains a key and no second widget.
test.each([
  [
    'what is new: rent first, the rest last',
    [],
    [PACKAGES],
    ['rent_pay', 'packages', 'broadcast_messages', 'my_access', 'device'],
  ],
  ['nothing that was taken off', everyKey.slice(0, 3), [], ['device']],
  ['nothing twice', everyKey.slice(1), [{ category: 'community', type: 'rent_pay' }], ['rent_pay']],
])('the dashboard gets %s', (_why, keys, widgets, expected) => {
  const placed = addPrimaryWidgets(layout(keys, widgets), unit)
  expect(placed?.dashboard.widgets.map(({ type }) => type)).toEqual(expected)
  // The first pass records the keys of what it placed, so a second pass over its result has to
  // find nothing new.
  expect(placed && addPrimaryWidgets(placed, unit)).toBeUndefined()
})

// An offline home gets the same four as a ready one, while a loading one gets no layout at all,
// hence the fallback to an empty list.
test.each([
  ['loading', 0],
  ['offline', 4],
] as const)('a new dashboard whose home is %s gets %d widgets', (status, count) => {
  const placed = addPrimaryWidgets(layout([], []), { ...unit, status })
  expect(placed?.dashboard.widgets ?? []).toHaveLength(count)
})

const InUnit = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContextProvider>{children}</PersonaContextProvider>
  </TestProviders>
)

/**
 * Leaves out the screen's `useDrawnWidgets`, so the keys are those of the layout, whether or not a
 * widget has something to show.
 */
function useHome() {
  const home = useHomeScreenData()
  const layout = usePrimaryWidgets(home, useUnitQuery().data?.data.id)
  return { home, widgets: layout?.dashboard.widgets.map(getDashboardWidgetKey) ?? [] }
}

test('the lock reaches a new dashboard by itself, and a push of a device draws no screen', async () => {
  await setCurrentUnit({ unitId: units.everything, hubId: 5204 })
  let drawings = 0
  const { result } = renderHook(
    () => {
      drawings += 1
      return useHome()
    },
    { wrapper: InUnit },
  )
  await waitFor(() => expect(result.current.widgets).toContain(`smart_home_devices - device - ${LOCK}`))
  await settled()

  // A separate reader of the same device. It proves that the new state has arrived; without it, an
  // unchanged count of drawings could just mean that nothing had happened yet.
  const card = renderHook(() => useUnitDevice(LOCK).data?.attributes?.[0]?.last_read_state, { wrapper: TestProviders })
  const before = drawings
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
  await act(() => client.invalidateQueries({ queryKey: devicesQueryKey }))
  await waitFor(() => expect(card.result.current).toBe('false'))
  expect(drawings).toBe(before)
})

test('a layout that cannot be read is not replaced: the lock is drawn, and placed once the layout is there', async () => {
  const KEY = `smart_home_devices - device - ${LOCK}`
  // The key of `my_access` is recorded without a widget, as after the resident has taken it off.
  // `packages` doesn't come by itself, so it marks the resident's own layout.
  const own = layout(['access - my_access'], [PACKAGES])
  const stored = platform.world.units.find(({ id }) => id === units.everything)?.preferences
  stored?.set(residents.ana.id, own)
  platform.addFault({ on: 'GET *resident-preferences', status: 500, times: 1 })
  await setCurrentUnit({ unitId: units.everything, hubId: 5204 })
  const { result } = renderHook(useHome, { wrapper: InUnit })
  await waitFor(() => expect(result.current.widgets).toContain(KEY))
  // The failed read lets an empty layout stand in, to which the lock is added. Sending that would
  // overwrite the stored layout, so no `PATCH` may go out yet.
  expect(result.current.widgets).not.toContain('community - packages')
  expect(platform.received({ on: PATCH })).toHaveLength(0)

  await waitFor(() => expect(platform.received({ on: PATCH })).toHaveLength(1), { timeout: 3000 })
  const sent = (stored?.get(residents.ana.id) as UserPreferences).dashboard.widgets.map(getDashboardWidgetKey)
  expect(sent).toEqual(expect.arrayContaining(['community - packages', KEY]))
  // Stays off although the unit offers it, because the recorded key came along with the resident's
  // own layout.
  expect(sent).not.toContain('access - my_access')
})

test.each([
  ['scenes', 'GET /v2/units/*/scenes'],
  ['hub', 'GET /v2/hubs/*'],
])('the lock waits for no %s, but what is placed without is only drawn', async (_what, on) => {
  platform.addFault({ on, status: 500 })
  await setCurrentUnit({ unitId: units.everything, hubId: 5204 })
  const { result } = renderHook(useHome, { wrapper: InUnit })
  await waitFor(() => expect(result.current.widgets).toContain(`smart_home_devices - device - ${LOCK}`))
  // A read that waits for its next try still counts as fetching, so the one that remains is the
  // faulty read and the others are done.
  await waitFor(() => expect(client.isFetching()).toBe(1))
  // What the platform got so far is the empty layout of a resident who had none.
  const sent = () => platform.received({ on: PATCH }).filter(({ body }) => JSON.stringify(body).includes(`${LOCK}`))
  expect(sent()).toHaveLength(0)
  platform.clearFaults()
  // The next try now succeeds, which settles the home and lets the layout with the lock go out,
  // once.
  await waitFor(() => expect(sent()).toHaveLength(1), { timeout: 4000 })
})

test('a home that opens without the profile shows the lock at once', async () => {
  platform.addFault({ on: 'GET /v1/users/me', status: 500 })
  await setCurrentUnit({ unitId: units.everything, hubId: 5204 })
  // Without a profile `useLayout` starts with a patience of 0 instead of 10,000 milliseconds, so
  // the empty layout stands in at once. `canSubmit` needs the profile too, which is why nothing is
  // sent.
  const { result } = renderHook(useHome, { wrapper: InUnit })
  await waitFor(() => expect(result.current.widgets).toContain(`smart_home_devices - device - ${LOCK}`))
  expect(platform.received({ on: PATCH })).toHaveLength(0)
})

test('whoever pulls the dashboard down sees that somebody else has armed the home', async () => {
  await setCurrentUnit({ unitId: units.everything, hubId: 5204 })
  const { result } = renderHook(() => ({ home: useHomeScreenData(), system: useSecuritySystem().data }), {
    wrapper: InUnit,
  })
  await waitFor(() => expect(result.current.system?.status).toBe('disarmed'))
  const home = platform.world.units.find(({ id }) => id === units.everything)
  // Alters the platform's own record without telling the app, so the new status has to come from
  // the refresh.
  Object.assign(home?.security ?? {}, { status: 'armed' })
  await act(() => result.current.home.onRefresh())
  // There is no `waitFor` here on purpose: the promise of `onRefresh` may only resolve once the
  // security system has been read again.
  expect(result.current.system?.status).toBe('armed')
})

test('a platform that refuses the first widgets is not asked again and again, and nobody is told', async () => {
  platform.addFault({ on: PATCH, status: 422 })
  await setCurrentUnit({ unitId: units.devices, hubId: 5311 })
  // The home opens only once it is known what the unit has.
  const unit = renderHook(useHasRentPay, { wrapper: InUnit })
  await waitFor(() => expect(unit.result.current).toBe(true))
  const { result } = renderHook(useHome, { wrapper: InUnit })
  await waitFor(() => expect(platform.received({ on: PATCH })).not.toHaveLength(0))
  await act(() => result.current.home.onRefresh())
  await act(() => result.current.home.onRefresh())
  // After two refreshes this makes every query stale as well. Each read can yield the same
  // completed layout again, and `usePrimaryWidgets` has to recognise it as the one it has already
  // submitted.
  await act(() => client.invalidateQueries())
  await settled()
  expect(platform.received({ on: PATCH })).toHaveLength(1)
  expect(screen.queryByText('Error updating user preferences')).toBeNull()
})

test.each([
  ['its hub is offline', units.everything, 'offline'],
  ['it has nothing', units.plain, 'incomplete'],
])('the unit is not ready when %s', async (_why, unitId, status) => {
  platform.setHub({ unit_id: units.everything, online: false })
  await setCurrentUnit({ unitId, hubId: unitId === units.everything ? 5204 : undefined })
  const { result } = renderHook(useHomeScreenData, { wrapper: InUnit })
  // Holds for both units on the first render, before their reads have answered.
  expect(result.current.status).toBe('loading')
  await waitFor(() => expect(result.current.status).toBe(status))
})
