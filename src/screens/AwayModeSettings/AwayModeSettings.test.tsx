import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { asyncStorageKeys } from '../../utils/storage'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { AwayModeSettings, AwayModeSettingsNotConfigured } from '.'

const unitId = units.everything
const Stack = createStackNavigator<RouteParams>()
const container = createNavigationContainerRef()

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  await enterHome(residents.ana, unitId)
  const introduction = { name: 'AwayModeSettingsNotConfigured', params: { deviceId: 2002 } }
  render(
    <NavigationContainer ref={container} initialState={{ routes: [{ name: 'Root' }, introduction] }}>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen name="Root">{() => <Text>Home</Text>}</Stack.Screen>
            <Stack.Screen name="AwayModeSettingsNotConfigured" component={AwayModeSettingsNotConfigured} />
            <Stack.Screen name="AwayModeSettings" component={AwayModeSettings} />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  press('Continue')
  await screen.findByRole('radio', { name: 'Off' })
})

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const open = () => container.getRootState()?.routes.map(({ name }) => name)
const events = () => analytics.state.events.map(({ name }) => name).filter((name) => name.startsWith('away'))

async function stored() {
  const text = await keyValueStore.getItem(asyncStorageKeys.awayMode)
  return JSON.parse(text ?? '{}')[unitId]
}

test('an editor that is left unsaved changes nothing, and counts as abandoned', async () => {
  act(() => container.goBack())
  await waitFor(() => expect(events()).toEqual(['away_edit_abandoned']))
  expect([open(), await stored()]).toEqual([['Root'], undefined])
})

test('settings that the phone refuses stay on screen, and the next try saves them', async () => {
  fireEvent.press(screen.getByRole('radio', { name: 'Off' }))
  await screen.findByText('Off Mode')
  press('Save Away Mode Settings')
  fireEvent.press(screen.getByRole('checkbox'))
  await waitFor(async () => expect(await stored()).toMatchObject({ dismissedAwayModeConfigurationModal: true }))

  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The phone is full'))
  press('Save')
  expect(await screen.findByText('An error occurred')).toBeTruthy()
  expect([open(), events()]).toEqual([['Root', 'AwayModeSettings'], []])

  press('Save Away Mode Settings')
  await waitFor(() => expect(open()).toEqual(['Root']))
  expect(await stored()).toEqual({
    dismissedAwayModeConfigurationModal: true,
    dismissedAwayModeStatusBanner: false,
    settings: [{ name: 'mode', state: 'off' }],
  })
  expect(events()).toEqual(['away_edit_complete'])
})
