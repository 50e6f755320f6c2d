import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { client } from '../../utils/queryClient'
import { returnTo } from '../../utils/returnTo'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator, type StackNavigation, type SupportRoutes } from '.'

const Root = createStackNavigator()
const Tab = createBottomTabNavigator()
const SmartHome = createStackNavigator()
const container = createNavigationContainerRef()

const deviceKey = ['device']
function Device() {
  const { data } = useQuery({ queryKey: deviceKey, queryFn: () => ({ name: 'Front Door' }), staleTime: Infinity })
  if (data && !data.name) throw new Error('A malformed device')
  return <Text>{data?.name}</Text>
}

const SmartHomeStack = () => (
  <SmartHome.Navigator>
    <SmartHome.Screen name="SmartHome">{() => null}</SmartHome.Screen>
    <SmartHome.Screen name="Device" component={Device} />
  </SmartHome.Navigator>
)
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HomeNavigator">{() => null}</Tab.Screen>
    <Tab.Screen name="SmartHomeNavigator" component={SmartHomeStack} />
  </Tab.Navigator>
)
const open = (params?: object) =>
  render(
    <NavigationContainer ref={container}>
      <TestProviders>
        <Root.Navigator>
          <Root.Screen name="TabNavigator" component={Tabs} initialParams={params} />
          <Root.Screen name="ChangeUnit">{() => null}</Root.Screen>
        </Root.Navigator>
      </TestProviders>
    </NavigationContainer>,
  )

interface State {
  index?: number
  routes: { name: string; state?: State }[]
}
/** The names of what lies open at each level. */
const trail = ({ index = 0, routes }: State): string[] => {
  const inner = routes[index]?.state
  return [routes.map(({ name }) => name).join(), ...(inner ? trail(inner) : [])]
}
const go = (action: Parameters<typeof container.dispatch>[0]) => act(async () => container.dispatch(action))

test('a return closes what lies above the screen, in every navigator on the way', async () => {
  open()
  const device = { screen: 'SmartHomeNavigator', params: { screen: 'Device' } } as const
  await go(returnTo('TabNavigator', { screen: 'SmartHomeNavigator', params: { screen: 'SmartHome' } }))
  await go(returnTo('TabNavigator', device as never))
  await go(returnTo('ChangeUnit'))
  const tabs = 'HomeNavigator,SmartHomeNavigator'
  expect(trail(container.getRootState() as State)).toEqual(['TabNavigator,ChangeUnit'])

  await go(returnTo('TabNavigator', { screen: 'SmartHomeNavigator', params: { screen: 'SmartHome' } }))
  expect(trail(container.getRootState() as State)).toEqual(['TabNavigator', tabs, 'SmartHome'])
})

test('a screen that fails takes no other along, and reads its records anew when it is tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  client.setQueryData(deviceKey, {})
  open({ screen: 'SmartHomeNavigator', params: { screen: 'Device' } })
  expect(await screen.findByText('An error occurred')).toBeTruthy()
  expect(crashReporting.state.reports).toHaveLength(1)
  expect(screen.getAllByRole('tab')).toHaveLength(2)

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  expect(await screen.findByText('Front Door')).toBeTruthy()
})

/** The compiler is the test: it reports each of these lines that it would let pass. */
export function refused({ navigate }: typeof container, support: StackNavigation<SupportRoutes>) {
  // @ts-expect-error -- No stack has it.
  navigate('Setings')
  // @ts-expect-error -- It opens from the inside of its own stack only.
  navigate('Settings')
  // @ts-expect-error -- Another stack has it.
  support.navigate('Settings')
  // @ts-expect-error -- Nor does it open that way.
  navigate('SupportModal', { screen: 'Settings' })
  // @ts-expect-error -- Three levels down.
  returnTo('TabNavigator', { screen: 'CommunityNavigator', params: { screen: 'Community', params: { screen: 'Hub' } } })
}
