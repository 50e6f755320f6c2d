import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { lazy } from 'react'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator } from './createStackNavigator'

const { Navigator, Screen } = createStackNavigator()
const NeverLoaded = lazy(() => new Promise<never>(() => undefined))

test('a screen whose code is long in coming says that it loads, without a flash for one that is soon there', () => {
  jest.useFakeTimers()
  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Late" component={NeverLoaded} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  pass(900)
  expect(screen.queryByRole('progressbar')).toBeNull()
  pass(100)
  expect(screen.getByRole('progressbar')).toBeTruthy()
})
