import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../../components/navigation'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import type { SecurityEvent } from '../api'
import { SecurityAlert } from './SecurityAlert'
import { eventActivityMessage } from './TriggeredEvent'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

test.each(['ios', 'android'] as const)('a preview looks the same and tells the home nothing (%s)', async (system) => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.replaceProperty(Platform, 'OS', system)
  const platform = await enterHome(residents.ana, units.everything)
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Navigator screenOptions={{ headerShown: system === 'ios' }}>
            <Screen name="SecurityAlert" component={SecurityAlert} initialParams={{ status: 'disarmed' }} />
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  // Once: in the header, or on the page.
  expect(await screen.findAllByRole('button', { name: 'Security Settings' })).toHaveLength(1)
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Arm button' })))
  expect(platform.received({ on: 'PATCH *' })).toEqual([])
})

test.each([
  ['contact_broken', 'true', 'was opened'],
  ['motion_binary', 'true', 'detected movement'],
  ['motion_binary', 'false', 'was resolved'],
  ['smoke', 'true', 'Unknown'],
])('%s "%s" %s', (attribute_name, attribute_value, words) => {
  expect(eventActivityMessage({ attribute_name, attribute_value } as SecurityEvent)).toBe(words)
})
