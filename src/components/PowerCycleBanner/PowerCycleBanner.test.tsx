import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { residents, units, type Platform } from '../../../local-platform'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { asyncStorageKeys } from '../../utils/storage'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator } from '../navigation'
import { PowerCycleBannerProvider, usePowerCycleBannerContext } from '.'

const LOCK = 2001
const REMOVED_LOCK = 9999
const needsPowerCycle = { device_type: 'entry_control', suggested_workflows: ['power_cycle'] }

let platform: Platform
beforeAll(async () => {
  platform = await enterHome(residents.ana, units.everything)
})

const { Navigator, Screen } = createStackNavigator()
const metrics = { frame: { x: 0, y: 0, width: 360, height: 740 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const openSupport = jest.fn()

function Dashboard() {
  const { setOnHomeDashboard } = usePowerCycleBannerContext()
  useEffect(() => setOnHomeDashboard(true), [setOnHomeDashboard])
  return null
}
function Support({ route }: { route: { params?: unknown } }) {
  useEffect(() => openSupport(route.params), [route.params])
  return null
}

test('locks are announced one after the other, each until it was seen to', async () => {
  jest.spyOn(console, 'warn').mockImplementation() // Of the record that can't be read.
  platform.setUnit({
    id: 204,
    health: {
      devices: [
        null as never,
        { ...needsPowerCycle, device_id: 2003, suggested_workflows: {} as never },
        { ...needsPowerCycle, device_id: 2002, device_type: 'thermostat' },
        { ...needsPowerCycle, device_id: LOCK },
        { ...needsPowerCycle, device_id: REMOVED_LOCK },
      ],
    },
  })
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <TestProviders>
          <PowerCycleBannerProvider>
            <Navigator>
              <Screen name="Dashboard" component={Dashboard} />
              <Screen name="SupportModal" component={Support} />
            </Navigator>
          </PowerCycleBannerProvider>
        </TestProviders>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
  fireEvent.press(await screen.findByRole('button', { name: 'Troubleshoot' }))
  expect(openSupport).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: 'TroubleshootLockPowerCycle',
      params: expect.objectContaining({ id: LOCK, type: 'entry_control' }),
    }),
  )
  // There is no device to help with.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Troubleshoot' })).toBeNull())
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull())
  expect(await keyValueStore.getItem(asyncStorageKeys.powerCycleBannerSeen)).toBe(`[${LOCK},${REMOVED_LOCK}]`)
})
