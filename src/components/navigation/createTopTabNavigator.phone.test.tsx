import { SliderBase, useTheme } from '@habitra/native-ui'
import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { TestProviders } from '../../utils/testProviders'
import { createTopTabNavigator, getTabOptions } from '.'

const { Navigator, Screen } = createTopTabNavigator()

test('a finger on a slider turns no page of an iPhone, which would follow it, too', () => {
  jest.useFakeTimers()
  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Devices">{() => <SliderBase aria-label="Lamp" />}</Screen>
        <Screen name="Hub">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  const canTurn = () => screen.root.findByProps({ initialPage: 0 }).props.scrollEnabled
  const touch = (phase: 'Grant' | 'Release') =>
    fireEvent(screen.getByLabelText('Lamp'), `responder${phase}`, { nativeEvent: { locationX: 0, pageX: 0, pageY: 0 } })
  expect(canTurn()).toBe(true)
  touch('Grant')
  expect(canTurn()).toBe(Platform.OS !== 'ios')
  touch('Release')
  expect(canTurn()).toBe(true)
})

const Tabs = () => (
  <Navigator screenOptions={getTabOptions({ branding: undefined, theme: useTheme() })}>
    <Screen name="Hub">{() => null}</Screen>
  </Navigator>
)

test('the names of the tabs keep their size on a phone with large letters, and an iPhone says that they are tabs', () => {
  render(
    <NavigationContainer>
      <Tabs />
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  for (const name of screen.getAllByText('Hub')) expect(name).toHaveProp('allowFontScaling', false)
  const isIphone = Platform.OS === 'ios'
  expect(screen.getByRole(isIphone ? 'button' : 'tab')).toHaveAccessibleName(isIphone ? 'Hub, tab, 1 of 1' : 'Hub')
})
