import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Platform } from 'react-native'
import { residents, units, type Platform as LocalPlatform } from '../../../../local-platform'
import { crashReporting } from '../../../bridges/crashReporting/fake'
import { supportChat } from '../../../bridges/supportChat/fake'
import { watch } from '../../../bridges/watch/fake'
import { getDashboardDeviceWidget } from '../../../hooks/dashboardWidgets'
import { PersonaContextProvider } from '../../../hooks/persona'
import { getProfileQueryKey, type UserProfile } from '../../../utils/profile'
import { client } from '../../../utils/queryClient'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { useIntercomSupportInitialization } from './useIntercomSupportInitialization'
import { useWatch } from './useWatch'

let platform: LocalPlatform

beforeEach(async () => {
  for (const level of ['log', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, units.everything)
})
afterEach(() => jest.restoreAllMocks())

const InUnit = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContextProvider>{children}</PersonaContextProvider>
  </TestProviders>
)

test.each([
  ['the order of the dashboard, the others last', [11, 12, 13], [13, 2002, 11], [13, 11, 12]],
  ['the order of the devices without a dashboard', [11, 12], [], [11, 12]],
  ['that a unit has none', [], [2002], []],
])('the watch learns of the locks: %s', async (_why, lockIds, shownIds, deviceIds) => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const [lock, thermostat] = ['entry_control', 'thermostat'].map((kind) =>
    home?.devices.find(({ type }) => type === kind),
  )
  if (!home || !lock || !thermostat) throw new Error('The home lacks a device.')
  home.devices = [thermostat, ...lockIds.map((id) => ({ ...lock, id }))]
  home.preferences.set(residents.ana.id, {
    version: 3,
    last_updated: '2025-03-04T21:05:00.000Z',
    dashboard: { primaryWidgets: [], scenes: [], widgets: shownIds.map(getDashboardDeviceWidget) },
  })
  renderHook(useWatch, { wrapper: InUnit })
  await waitFor(() => expect(watch.state.unit).toEqual({ unitId: units.everything, deviceIds }))
})

test.each([
  ['android', undefined],
  ['ios', 'PROD'],
] as const)(
  'the support chat gets to know the resident once the profile is there, on %s',
  async (system, environment) => {
    jest.replaceProperty(Platform, 'OS', system)
    supportChat.state.loggedIn = false
    platform.addFault({ on: 'GET /v1/users/me', status: 500 })
    renderHook(useIntercomSupportInitialization, { wrapper: InUnit })
    await waitFor(() => expect(client.getQueryState(['intercom_support_HMAC'])?.status).toBe('success'))
    expect(supportChat.state.loggedIn).toBe(false)

    platform.clearFaults()
    await waitFor(() => expect(supportChat.state.loggedIn).toBe(true), { timeout: 4000 })
    const { uuid, email, mobile_phone: phone } = client.getQueryData<UserProfile>(getProfileQueryKey()) ?? {}
    const user = { userId: uuid, email, phone, name: 'Ana Morales', organizationId: expect.any(String) }
    expect(supportChat.state).toMatchObject({ userHash: `chat-${uuid}`, user, bottomPadding: 40, environment })

    supportChat.state.userHash = undefined
    await act(() => client.invalidateQueries())
    expect(supportChat.state.userHash).toBeUndefined()
  },
)

test('each step that the support chat refuses is reported', async () => {
  supportChat.state.loggedIn = false
  supportChat.state.failure = new Error('busy')
  renderHook(useIntercomSupportInitialization, { wrapper: InUnit })
  await waitFor(() =>
    expect(crashReporting.state.reports.map(({ report }) => String(report))).toEqual([
      'Error: Error setting user hash for Intercom support: Error: busy',
      'Error: Error logging user in to Intercom support: Error: busy',
      'Error: Error updating user in Intercom support: Error: busy',
      'Error: Error setting bottom padding to for Intercom support in-app messages: Error: busy',
    ]),
  )
})
