import { useTheme } from '@habitra/native-ui'
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator, getStackOptions } from '.'

const { Navigator, Screen } = createStackNavigator()

const Report = () => (
  <Navigator screenOptions={getStackOptions(useTheme())}>
    <Screen name="Report" options={{ title: 'Report an issue' }}>
      {() => <Text>What is wrong?</Text>}
    </Screen>
  </Navigator>
)

test('a title keeps its size on a phone with large letters, like all other texts', () => {
  render(
    <NavigationContainer>
      <Report />
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  expect(screen.getByText('Report an issue')).toHaveProp('allowFontScaling', false)
})

test('a sheet has a button that closes it, also on an iPhone, which draws none itself', () => {
  jest.useFakeTimers()
  const container = createNavigationContainerRef<Record<string, undefined>>()
  render(
    <NavigationContainer ref={container}>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Home">{() => <Text>Home</Text>}</Screen>
        <Screen name="Reports" component={Report} options={{ presentation: 'modal' }} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  expect(screen.queryByRole('button')).toBeNull()
  act(() => container.navigate('Reports'))
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }))
  expect(container.getCurrentRoute()?.name).toBe('Home')
})
