import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { useCloseScreen } from './useCloseScreen'

const { Navigator, Screen } = createNativeStackNavigator()
const Options = () => <Text onPress={useCloseScreen()}>Close</Text>

test('two taps that both come before the screen has gone leave the one below it', () => {
  const container = createNavigationContainerRef()
  const routes = ['Dashboard', 'Schedules', 'Options'].map((name) => ({ name }))
  render(
    <NavigationContainer ref={container} initialState={{ routes }}>
      <Navigator>
        <Screen name="Dashboard">{() => null}</Screen>
        <Screen name="Schedules">{() => null}</Screen>
        <Screen name="Options" component={Options} />
      </Navigator>
    </NavigationContainer>,
  )
  const close = screen.getByText('Close')
  act(() => {
    fireEvent.press(close)
    fireEvent.press(close)
  })
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['Dashboard', 'Schedules'])
})
