import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useEffect, useEffectEvent } from 'react'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, layOutModal, type RouteParams } from '../../components/navigation'
import { SceneContextProvider, useScene } from '../../components/Scenes'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { KeptUnitContext } from '../../utils/units'
import { ScenePage } from './ScenePage'

const unit = { unitId: units.everything }
const Stack = createStackNavigator<RouteParams>()

test('whoever is done with a scene of a home that the app has left is not shown the other home’s automations', async () => {
  const platform = await enterHome(residents.ana, units.plain)
  const [scene] = platform.world.units.find(({ id }) => id === units.everything)?.scenes ?? []
  function Editor() {
    const { setSceneFromApi } = useScene()
    const begin = useEffectEvent(() => scene && setSceneFromApi(scene, units.everything))
    useEffect(() => void begin(), [])
    return <ScenePage />
  }
  const container = createNavigationContainerRef<RouteParams>()
  render(
    <NavigationContainer
      ref={container}
      initialState={{ routes: [{ name: 'TabNavigator' }, { name: 'Inbox' }, { name: 'CreateScene' }] }}
    >
      <PlatformProvider>
        <TestProviders>
          <SceneContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="TabNavigator">{() => <Text>Automations</Text>}</Stack.Screen>
              <Stack.Screen name="Inbox">{() => <Text>Inbox</Text>}</Stack.Screen>
              <Stack.Screen
                name="CreateScene"
                component={Editor}
                layout={({ children }) =>
                  layOutModal({ children: <KeptUnitContext value={unit}>{children}</KeptUnitContext> })
                }
              />
            </Stack.Navigator>
          </SceneContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  await settled()
  fireEvent.press(screen.getByRole('button', { name: 'Delete this Scene' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }))
  await waitFor(() => expect(container.getCurrentRoute()?.name).not.toBe('CreateScene'))
  expect(container.getCurrentRoute()?.name).toBe('Inbox')
})
