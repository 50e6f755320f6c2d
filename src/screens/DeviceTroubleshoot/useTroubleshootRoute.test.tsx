import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { View } from 'react-native'
import { createStackNavigator } from '../../components/navigation'
import { PersonaContextProvider } from '../../hooks/persona'
import { TestProviders } from '../../utils/testProviders'
import { useTroubleshootRoute } from './useTroubleshootRoute'

test('a reboot that ends below another screen leaves that one open', () => {
  let goOn = () => {}
  const HubReboot = () => {
    const { goTo } = useTroubleshootRoute()
    goOn = () => goTo('TroubleshootHubSuccess')
    return null
  }
  const Steps = createStackNavigator()
  const Support = () => (
    <Steps.Navigator>
      <Steps.Screen name="TroubleshootHubReboot" component={HubReboot} initialParams={{ id: 1 }} />
      <Steps.Screen name="TroubleshootHubSuccess" component={View} />
    </Steps.Navigator>
  )
  const Root = createStackNavigator()
  const navigation = createNavigationContainerRef()
  render(
    <TestProviders>
      <PersonaContextProvider>
        <NavigationContainer ref={navigation}>
          <Root.Navigator>
            <Root.Screen name="SupportModal" component={Support} />
            <Root.Screen name="ServiceRequest" component={View} />
          </Root.Navigator>
        </NavigationContainer>
      </PersonaContextProvider>
    </TestProviders>,
  )
  act(() => navigation.dispatch(CommonActions.navigate('ServiceRequest')))
  act(() => goOn())
  const [support, above] = navigation.getRootState()?.routes ?? []
  expect(support?.state?.routes.at(-1)?.name).toBe('TroubleshootHubSuccess')
  expect(above?.name).toBe('ServiceRequest')
})
