import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../../components/navigation'
import { enterHome, settled } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { ServiceRequestDetail } from './ServiceRequestDetail'

const Stack = createStackNavigator<RouteParams>()

test('how a closed request went is asked after the call that came meanwhile, not above it', async () => {
  for (const level of ['log', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  platform.closeServiceRequest({ id: 'request-1042' })
  const container = createNavigationContainerRef<RouteParams>()
  render(
    <NavigationContainer ref={container}>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen
              name="ServiceRequest"
              component={ServiceRequestDetail}
              initialParams={{ id: 'request-1042', shouldNavigateToRate: true }}
            />
            <Stack.Screen name="IntercomCall">{() => <Text>Visitor</Text>}</Stack.Screen>
            <Stack.Screen name="RateServiceRequest">{() => <Text>Rating</Text>}</Stack.Screen>
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  act(() => container.navigate('IntercomCall', { token: 'token', roomName: 'room' }))
  await settled()
  expect(container.getCurrentRoute()?.name).toBe('IntercomCall')
  act(() => container.goBack())
  await settled()
  expect(screen.getByText('Rating')).toBeTruthy()
})
