import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { KeptUnit } from '../../components/KeptUnit'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { HelpStack } from '.'

const Stack = createStackNavigator<RouteParams>()

test('help after a report for a home that the app has left stays open', async () => {
  await enterHome(residents.ana, units.everything)
  const container = createNavigationContainerRef<RouteParams>()
  render(
    <NavigationContainer ref={container}>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen name="TabNavigator">{() => null}</Stack.Screen>
            <Stack.Screen
              name="SupportModal"
              component={HelpStack}
              layout={({ children }) => <KeptUnit>{children}</KeptUnit>}
            />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  const unit = { unitId: units.devices, hubId: undefined }
  act(() => container.navigate('SupportModal', { screen: 'ContactUs', unit }))
  await settled()
  expect(container.getCurrentRoute()?.name).toBe('ContactUs')
})
