import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { residents, units } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { client } from '../../utils/queryClient'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { WidgetAppearance } from '.'

const Stack = createNativeStackNavigator()

function open() {
  const container = createNavigationContainerRef()
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator initialRouteName="Dashboard">
        <Stack.Screen name="Dashboard" component={View} />
        <Stack.Screen name="WidgetAppearance" component={WidgetAppearance} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  act(() => container.dispatch({ type: 'NAVIGATE', payload: { name: 'WidgetAppearance' } }))
  return container
}

test.each([
  ['one change is counted as the resident leaves', 1, ['Widget_style_Detailed']],
  ['a change that was taken back is not', 2, []],
])('%s', async (_what, presses, names) => {
  await enterHome(residents.ben, units.everything)
  const container = open()
  const style = await screen.findByRole('switch', { name: 'Detailed widget appearance' })
  for (let press = 1; press <= presses; press++) {
    fireEvent.press(style)
    await screen.findByRole('switch', { value: { text: press % 2 ? 'Detailed' : 'Compact' } })
  }
  act(() => container.goBack())
  expect(analytics.state.events.map(({ name }) => name)).toEqual(names)
})

test('a thermostat that cannot be read for a moment is not called gone', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const platform = await enterHome(residents.ben, units.everything)
  open()
  await settled()
  platform.addFault({ on: 'GET /v3/units/*/devices', change: { 'records.1.type': null } })
  await act(() => client.invalidateQueries())
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy()
})
