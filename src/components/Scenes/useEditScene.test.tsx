import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator, type RouteParams } from '../navigation'
import { SceneContextProvider, useEditScene } from '.'

const Stack = createStackNavigator<RouteParams>()

test('the editor that waits for the devices does not open above what the resident has gone to meanwhile', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  const [scene] = platform.world.units.find(({ id }) => id === units.everything)?.scenes ?? []
  function Scenes() {
    const edit = useEditScene()
    return <Text onPress={() => scene && edit(scene)}>Edit</Text>
  }
  const container = createNavigationContainerRef<RouteParams>()
  render(
    <NavigationContainer ref={container}>
      <TestProviders>
        <SceneContextProvider>
          <Stack.Navigator>
            <Stack.Screen name="TabNavigator" component={Scenes} />
            <Stack.Screen name="Inbox">{() => null}</Stack.Screen>
            <Stack.Screen name="CreateScene">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </SceneContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )
  fireEvent.press(screen.getByText('Edit'))
  act(() => container.navigate('Inbox'))
  await settled()
  expect(container.getCurrentRoute()?.name).toBe('Inbox')
})
