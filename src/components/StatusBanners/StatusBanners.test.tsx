import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { Platform } from '../../../local-platform'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { PersonaContext } from '../../hooks/persona'
import { getPersona } from '../../hooks/persona/getPersona'
import { startTestPlatform } from '../../utils/http/testPlatform'
import { asyncStorageKeys } from '../../utils/storage'
import { client } from '../../utils/queryClient'
import { TestProviders } from '../../utils/testProviders'
import { ScheduledMaintenanceStatusBanner, ServerIncidentBanner } from '.'
import { serverStatusKey } from './queries'
import { findMaintenance, toSummary } from './summary'

const HOUR = 3_600_000
const app = [{ name: 'Resident Application' }]
const incident = {
  id: 'i1',
  status: 'investigating',
  shortlink: 'https://status.example/i1',
  components: app,
}
const maintenance = (hoursAhead: number, components = app, status = 'scheduled') => ({
  ...incident,
  id: `m${hoursAhead}`,
  status,
  components,
  scheduled_for: new Date(Date.now() + hoursAhead * HOUR).toISOString(),
  scheduled_until: new Date(Date.now() + (hoursAhead + 2) * HOUR).toISOString(),
})

test.each([
  ['begins in three days less a minute', [maintenance(72 - 1 / 60)], true],
  ['begins in three days', [maintenance(72.01)], false],
  ['runs, while the app has been open for five days', [maintenance(5 * 24, app, 'in_progress')], true],
  ['has no readable parts', [{ ...maintenance(1), components: null }], false],
  ['has one readable part', [maintenance(1, [null, ...app] as typeof app)], true],
  ['touches only staff', [maintenance(1, [{ name: 'Billing' }])], false],
  ['touches work orders that this community has not', [maintenance(1, [{ name: 'Work Management' }])], false],
  ['has no readable start', [{ ...maintenance(1), scheduled_for: 'soon' }], false],
])('maintenance that %s', (_why, scheduled_maintenances, isShown) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const summary = toSummary({ incidents: [], scheduled_maintenances })
  expect(Boolean(findMaintenance(summary, false, Date.now()))).toBe(isShown)
  jest.restoreAllMocks()
})

describe('with the status page', () => {
  let platform: Platform
  beforeAll(async () => {
    platform = await startTestPlatform()
  })

  const show = () =>
    render(
      <TestProviders>
        <PersonaContext value={getPersona({})}>
          <ScheduledMaintenanceStatusBanner />
          <ServerIncidentBanner />
        </PersonaContext>
      </TestProviders>,
    )
  const stored = async () => JSON.parse((await keyValueStore.getItem(asyncStorageKeys.serverStatusBanner)) ?? 'null')

  test('a dismissed banner stays away, after a restart too, until the page lists nothing more', async () => {
    platform.setStatus({ scheduled_maintenances: [maintenance(1)] })
    show()
    fireEvent.press(await screen.findByRole('button', { name: 'Dismiss' }))
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull())

    screen.unmount()
    client.clear()
    platform.setStatus({ scheduled_maintenances: [maintenance(1)], incidents: [incident] })
    show()
    expect(await screen.findByText(/experiencing outages/)).toBeTruthy()
    expect(screen.queryByText(/planned maintenance/)).toBeNull()
    expect(await stored()).toEqual(['m1'])

    platform.setStatus({})
    await act(() => client.refetchQueries({ queryKey: serverStatusKey }))
    await waitFor(() => expect(screen.queryByText(/experiencing outages/)).toBeNull())
    await waitFor(async () => expect(await stored()).toEqual([]))
  })
})
