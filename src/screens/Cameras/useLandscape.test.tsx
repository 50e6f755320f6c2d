import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { orientation } from '../../bridges/orientation/fake'
import { useLandscape } from './useLandscape'

const { Navigator, Screen } = createNativeStackNavigator()

function Picture() {
  useLandscape()
  return null
}

test('a camera is seen sideways, and what opens above it upright', async () => {
  const navigation = createNavigationContainerRef<Record<'Recording' | 'LiveView' | 'PackageDetails', undefined>>()
  render(
    <NavigationContainer ref={navigation}>
      <Navigator>
        <Screen name="Recording" component={Picture} />
        <Screen name="LiveView" component={Picture} />
        <Screen name="PackageDetails">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
  )
  const open = (screen: 'LiveView' | 'PackageDetails') => act(async () => navigation.navigate(screen))
  await open('LiveView')
  expect(orientation.state.locked).toBe('landscape')
  await open('PackageDetails')
  expect(orientation.state.locked).toBe('portrait')
  await act(async () => navigation.goBack())
  expect(orientation.state.locked).toBe('landscape')
})
