import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { residents, units, type Platform } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { dashboardBroadcastWidget, getDashboardDeviceWidget } from '../../hooks/dashboardWidgets'
import { getUserPreferenceQueryKey } from '../../hooks/userPreferences'
import { client } from '../../utils/queryClient'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { getIsLayoutKnownQueryKey, type DashboardWidget, type UserPreferences } from '../../utils/userPreferences'
import { DashboardEmptyWidgetsBase, useWidgetMenu } from '.'

let platform: Platform
beforeAll(async () => {
  platform = await enterHome(residents.ana, units.everything)
})

const metrics = { frame: { x: 0, y: 0, width: 360, height: 740 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }

function Broadcasts() {
  const menu = useWidgetMenu()
  return (
    <DashboardEmptyWidgetsBase
      type="Broadcasts"
      title="Messages"
      headerTitle="Broadcasts"
      deviceMenuOptions={menu.broadcast_messages}
    />
  )
}

const open = () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <TestProviders>
          <Broadcasts />
        </TestProviders>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Open Menu' }))
}

const queryKey = getUserPreferenceQueryKey(units.everything)
const layOut = (...widgets: DashboardWidget[]) =>
  client.setQueryData<UserPreferences>(queryKey, {
    version: 3,
    last_updated: '2025-03-04T21:05:00.000Z',
    dashboard: { primaryWidgets: [], scenes: [], widgets },
  })

test('a widget leaves the dashboard by its menu, unless it is the last one or the layout is not known yet', async () => {
  layOut(getDashboardDeviceWidget(2001), getDashboardDeviceWidget(2002))
  open()
  expect(screen.getAllByRole('menuitem', { name: 'Manage Dashboard' })).toHaveLength(1)
  expect(screen.queryByRole('menuitem', { name: 'Add to Dashboard' })).toBeNull()
  screen.unmount()

  client.setQueryData(getIsLayoutKnownQueryKey(units.everything), true)
  layOut(dashboardBroadcastWidget, getDashboardDeviceWidget(2001))
  open()
  fireEvent.press(await screen.findByRole('menuitem', { name: 'Remove from Dashboard' }))
  expect(await screen.findByText('Removed from dashboard')).toBeTruthy()
  expect(platform.received({ on: 'PATCH /v2/units/*/resident-preferences' }).at(-1)?.body).toMatchObject({
    preferences: { dashboard: { widgets: [getDashboardDeviceWidget(2001)] } },
  })
  await waitFor(() =>
    expect(analytics.state.events.at(-1)).toMatchObject({
      name: 'widget_removed',
      parameters: { ui_element: 'Kebab menu - broadcast_messages' },
    }),
  )
  fireEvent.press(screen.getByRole('button', { name: 'Open Menu' }))
  await waitFor(() => expect(screen.getAllByRole('menuitem')).toHaveLength(1))
  expect(screen.getByRole('menuitem', { name: 'Manage Dashboard' })).toBeTruthy()
  await settled()
})
