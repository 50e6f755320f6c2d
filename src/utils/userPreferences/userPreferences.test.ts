import { residents, units, type Platform } from '../../../local-platform'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { login } from '../credentials'
import { client } from '../queryClient'
import { clearStores } from '../storage'
import { enterHome } from '../testHome'
import {
  getIsLayoutKnownQueryKey,
  getUserPreferences,
  setUserPreferences,
  type DashboardWidget,
  type UserPreferences,
} from '.'
import { migrateUserPreferences } from './migrations'

const unitId = units.everything
const PATH = `/v2/units/${unitId}/resident-preferences`
const KEY = `userPreferences-${unitId}-${residents.ana.id}`
/** Earlier versions kept one copy for all residents. */
const SHARED_KEY = `userPreferences-${unitId}`
const now = '2025-03-04T21:05:00.000Z'
const device = (id: number, more?: object) => ({
  category: 'smart_home_devices',
  type: 'device',
  data: { id, ...more },
})
const withWidgets = (...widgets: object[]): UserPreferences => ({
  version: 3,
  last_updated: now,
  dashboard: { primaryWidgets: [], scenes: [], widgets: widgets as DashboardWidget[] },
})
let platform: Platform

beforeEach(async () => {
  for (const level of ['log', 'info', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana)
})

const onPlatform = ({ id }: { id: number } = residents.ana) =>
  platform.world.units.find((unit) => unit.id === unitId)?.preferences.get(id)
const onPhone = () => JSON.parse(keyValueStore.state.entries.get(KEY) ?? 'null')
const offline = () => platform.addFault({ on: '*resident-preferences', noReply: true })

test.each([
  ['nothing', null, withWidgets()],
  ['a record without a version', { dashboard: { widgets: [device(7)] } }, withWidgets()],
  ['copies of devices', { version: 1, dashboard: { widgets: [device(7, { device: {} })] } }, withWidgets(device(7))],
  ['version 2', { version: 2, dashboard: { scenes: [], widgets: [device(7)] } }, withWidgets(device(7))],
  ['an id as text', withWidgets({ ...device(7), data: { id: '7' } }), withWidgets(device(7))],
  ['a missing list', { version: 3, dashboard: { widgets: [device(7)] } }, withWidgets(device(7))],
  [
    'a fault',
    {
      version: 3,
      dashboard: { primaryWidgets: [null], scenes: null, widgets: [null, { ...device(8), data: null }, device(7)] },
    },
    withWidgets(device(7)),
  ],
  // The first widgets are then placed again, the lock among them.
  ['a list of another type', { version: 3, dashboard: { primaryWidgets: ['device-1'], widgets: {} } }, withWidgets()],
  ['a newer app', { ...withWidgets(device(7)), version: 4 }, { ...withWidgets(device(7)), version: 4 }],
])('stored by %s', (_why, stored, expected) => {
  expect(migrateUserPreferences(stored as UserPreferences | null)).toEqual({
    ...expected,
    last_updated: expect.any(String),
  })
})

test('a home screen that was never laid out is stored empty, on the platform and on the phone', async () => {
  const preferences = await getUserPreferences(unitId)
  expect(preferences).toMatchObject({ version: 3, dashboard: { widgets: [] } })
  expect([onPlatform(), onPhone()]).toEqual([preferences, preferences])
})

test('a change made offline shows, and reaches the platform at the next contact', async () => {
  await getUserPreferences(unitId)
  offline()
  const changed = withWidgets(device(7))
  await setUserPreferences(unitId, changed)
  expect(await getUserPreferences(unitId)).toEqual(changed)
  expect(onPlatform()).not.toEqual(changed)

  clearStores() // The app has been closed meanwhile.
  platform.clearFaults()
  expect(await getUserPreferences(unitId)).toEqual(changed)
  expect([onPlatform(), onPhone()]).toEqual([changed, changed])
})

test('what another phone has changed meanwhile stays, and a widget that was removed there stays away', async () => {
  const [lock, lamp, shade, rent] = [device(1), device(2), device(3), { category: 'community', type: 'rent_pay' }]
  const start = withWidgets(lock, lamp, shade)
  await setUserPreferences(unitId, start)
  offline()
  await setUserPreferences(unitId, withWidgets(shade, lock, lamp), start)
  await setUserPreferences(unitId, withWidgets(shade, lock), withWidgets(shade, lock, lamp))
  platform.world.units
    .find(({ id }) => id === unitId)
    ?.preferences.set(residents.ana.id, withWidgets(lamp, shade, rent))
  platform.clearFaults()
  expect(await getUserPreferences(unitId)).toEqual(withWidgets(shade, rent))
  expect(onPlatform()).toEqual(withWidgets(shade, rent))
})

test('a widget that only a newer app knows keeps its place when this one saves the layout', async () => {
  const pool = { category: 'community', type: 'pool', data: { id: '7' } }
  const stored = withWidgets(device(1), pool, device(2))
  platform.addFault({ on: `GET ${PATH}`, status: 200, body: { preferences: stored } })
  platform.addFault({ on: `PATCH ${PATH}`, status: 200, body: { preferences: stored } })
  await setUserPreferences(unitId, withWidgets(device(2)), await getUserPreferences(unitId))
  expect(platform.received({ on: `PATCH ${PATH}` })).toMatchObject([
    { body: { preferences: withWidgets(pool, device(2)) } },
  ])
  expect([onPhone(), crashReporting.state.reports]).toEqual([withWidgets(device(2)), []])
})

test('changes that the platform refuses have failed, also those that left as one, and are given up', async () => {
  platform.addFault({ on: `PATCH ${PATH}`, status: 422 })
  const changes = [7, 8].map((id) => setUserPreferences(unitId, withWidgets(device(id))))
  expect(await Promise.allSettled(changes)).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }])
  platform.clearFaults()
  expect((await getUserPreferences(unitId)).dashboard.widgets).toEqual([])
})

const nextSignIn = async (resident: Parameters<typeof login>[0]) => {
  client.clear()
  clearStores()
  await login(resident)
}

test.each([
  ['this version', () => setUserPreferences(unitId, withWidgets(device(7)))],
  [
    'an earlier one',
    () => keyValueStore.setItem(SHARED_KEY, JSON.stringify({ ...withWidgets(device(7)), unsentBy: residents.ana.id })),
  ],
])(
  'a change made offline in %s is neither shown nor sent for the next resident, and waits for its own',
  async (_in, change) => {
    offline()
    await change()
    await nextSignIn(residents.ben)
    await expect(getUserPreferences(unitId)).rejects.toThrow()
    platform.clearFaults()
    expect((await getUserPreferences(unitId)).dashboard.widgets).toEqual([])
    expect(onPlatform(residents.ben)).toMatchObject({ dashboard: { widgets: [] } })

    await nextSignIn(residents.ana)
    expect(await getUserPreferences(unitId)).toEqual(withWidgets(device(7)))
    expect(onPlatform()).toEqual(withWidgets(device(7)))
  },
)

test('without a profile the layout comes from the platform, and nobody takes it for one to place widgets on', async () => {
  platform.addFault({ on: 'GET /v1/users/me', status: 500 })
  expect((await getUserPreferences(unitId)).dashboard.widgets).toEqual([])
  expect(client.getQueryData(getIsLayoutKnownQueryKey(unitId))).toBeUndefined()
})

test('of quick changes the last one stays', async () => {
  platform.addFault({ on: `PATCH ${PATH}`, delay: 100, times: 1 })
  await Promise.all([1, 2, 3].map((id) => setUserPreferences(unitId, withWidgets(device(id)))))
  expect([onPlatform(), onPhone()]).toEqual([withWidgets(device(3)), withWidgets(device(3))])
})

test('an odd record is used and reported, without the widgets that this app does not know', async () => {
  const preferences = withWidgets({ category: 'smart_home_devices', type: 'pool' }, device(7))
  platform.addFault({ on: `GET ${PATH}`, status: 200, body: { preferences } })
  expect((await getUserPreferences(unitId)).dashboard.widgets).toEqual([device(7)])
  expect(crashReporting.state.reports).toEqual([])

  platform.clearFaults()
  const { primaryWidgets: _, ...dashboard } = preferences.dashboard
  platform.addFault({ on: `GET ${PATH}`, status: 200, body: { preferences: { ...preferences, dashboard } } })
  expect((await getUserPreferences(unitId)).dashboard.primaryWidgets).toEqual([])
  expect(crashReporting.state.reports).toHaveLength(1)
})

test.each([
  ['primaryWidgets', { 0: 'x' }, { widgets: [device(7)], scenes: [] }],
  ['widgets', 'none', { primaryWidgets: [], widgets: [] }],
  ['version', null, { primaryWidgets: ['x'], widgets: [device(7)] }],
])('a malformed %s costs itself, and is not replaced before the resident edits', async (name, value, rest) => {
  const { dashboard, ...record } = withWidgets(device(7))
  const stored = { ...record, dashboard: { ...dashboard, primaryWidgets: ['x'] } }
  Object.assign(name === 'version' ? stored : stored.dashboard, { [name]: value })
  platform.addFault({ on: `GET ${PATH}`, status: 200, body: { preferences: stored } })
  expect((await getUserPreferences(unitId)).dashboard).toMatchObject(rest)
  // Without it the dashboard stores nothing of its own accord.
  expect(client.getQueryData(getIsLayoutKnownQueryKey(unitId))).toBe(false)
  expect(platform.received({ on: `PATCH ${PATH}` })).toEqual([])
})

test('without the platform and a readable copy the read fails: an empty home screen would pass for the own', async () => {
  offline()
  await keyValueStore.setItem(KEY, '{"version":')
  await expect(getUserPreferences(unitId)).rejects.toThrow()
})
