import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { residents, units, type Platform } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { getDashboardDeviceWidget as device, getDashboardSceneWidget as scene } from '../../hooks/dashboardWidgets'
import { PersonaContextProvider } from '../../hooks/persona'
import { client } from '../../utils/queryClient'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { ManageDashboard, ManageScenes } from '.'

const unitId = units.everything
const Stack = createStackNavigator<RouteParams>()

type Fault = Parameters<Platform['addFault']>[0]

/** Of a resident whose dashboard shows `chosen`. */
async function openEditor(name: 'ManageDashboard' | 'ManageScenes', chosen: object, fault?: Fault) {
  for (const level of ['log', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  const platform = await enterHome(residents.ana, unitId)
  const home = platform.world.units.find(({ id }) => id === unitId)
  const dashboard = { primaryWidgets: [], scenes: [], widgets: [], ...chosen }
  home?.preferences.set(residents.ana.id, { version: 3, last_updated: '2025-03-04T21:05:00.000Z', dashboard })
  if (fault) platform.addFault(fault)
  render(
    <GestureHandlerRootView>
      <NavigationContainer initialState={{ routes: [{ name: 'TabNavigator' }, { name }] }}>
        <PlatformProvider>
          <TestProviders>
            <PersonaContextProvider>
              <Stack.Navigator>
                <Stack.Screen name="TabNavigator">{() => <Text>Home</Text>}</Stack.Screen>
                <Stack.Screen name="ManageDashboard" component={ManageDashboard} />
                <Stack.Screen name="ManageScenes" component={ManageScenes} />
              </Stack.Navigator>
            </PersonaContextProvider>
          </TestProviders>
        </PlatformProvider>
      </NavigationContainer>
    </GestureHandlerRootView>,
  )
  await settled()
  const save = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Save' }))
    await settled()
    return home?.preferences.get(residents.ana.id)
  }
  return { platform, save }
}

test.each([
  [
    'ManageDashboard',
    { on: 'GET /v3/units/*/devices', change: { 'records.0.type': null } },
    { widgets: [device(99), device(2001), device(2002)] },
    { widgets: [device(2001), device(2002)] },
  ],
  [
    'ManageScenes',
    { on: 'GET */scenes', change: { 'records.0.device_states': null } },
    { scenes: [scene(701), scene(99), scene(702)] },
    { scenes: [scene(701), scene(702)] },
  ],
] as const)('a save in %s drops what is gone, not what cannot be read just then', async (name, fault, chosen, left) => {
  const { save } = await openEditor(name, chosen, fault)
  expect(await save()).toMatchObject({ dashboard: left })
})

test('a widget that was removed stays away when its device cannot be read for a moment', async () => {
  const { platform, save } = await openEditor('ManageDashboard', {
    widgets: [device(2001), device(2002), device(2003)],
  })
  fireEvent.press(screen.getByRole('button', { name: 'Remove Front Door widget' }))
  platform.addFault({ on: 'GET /v3/units/*/devices', change: { 'records.0.type': null }, times: 1 })
  for (let read = 1; read <= 2; read++) {
    await act(() => client.invalidateQueries())
    await settled()
  }
  expect(await save()).toMatchObject({ dashboard: { widgets: [device(2002), device(2003)] } })
})
