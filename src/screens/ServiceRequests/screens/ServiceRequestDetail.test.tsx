import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { KeptUnit } from '../../../components/KeptUnit'
import { createStackNavigator, layOutModal, type RouteParams } from '../../../components/navigation'
import { enterHome, settled } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { RateServiceRequest } from './RateServiceRequest'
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

test('who rates a request of a home that the app has left is not shown the other home’s requests', async () => {
  const platform = await enterHome(residents.ana, units.plain)
  platform.closeServiceRequest({ id: 'request-1042' })
  const container = createNavigationContainerRef<RouteParams>()
  render(
    <NavigationContainer
      ref={container}
      initialState={{ routes: [{ name: 'TabNavigator' }, { name: 'Inbox' }, { name: 'RateServiceRequest' }] }}
    >
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator screenLayout={layOutModal}>
            <Stack.Screen name="TabNavigator">{() => <Text>Requests</Text>}</Stack.Screen>
            <Stack.Screen name="Inbox">{() => <Text>Inbox</Text>}</Stack.Screen>
            <Stack.Screen
              name="RateServiceRequest"
              component={RateServiceRequest}
              initialParams={{ id: 'request-1042', unit: { unitId: units.everything } }}
              layout={({ children }) => layOutModal({ children: <KeptUnit>{children}</KeptUnit> })}
            />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  await settled()
  fireEvent.press(screen.getByRole('radio', { name: 'Great' }))
  await settled()
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }))
  await waitFor(() => expect(container.getCurrentRoute()?.name).not.toBe('RateServiceRequest'))
  expect(container.getCurrentRoute()?.name).toBe('Inbox')
})
