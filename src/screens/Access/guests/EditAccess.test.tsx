import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { createStackNavigator, type MyAccessRoutes } from '../../../components/navigation'
import { PersonaContextProvider } from '../../../hooks/persona'
import { getUnitAccessQueryKey } from '../../../hooks/unitAccess'
import { getAccessGroups } from '../../../utils/accessItems'
import { client } from '../../../utils/queryClient'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { unitAccessApi } from '../../../utils/unitAccess'
import { EditAccess } from './EditAccess'

const Stack = createStackNavigator<MyAccessRoutes>()

test('what was typed stays while the guest cannot be read, and goes once the guest has gone', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const [, lucia] = getAccessGroups(await unitAccessApi.getUnitAccess(units.everything))
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <PersonaContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="EditAccess" component={EditAccess} initialParams={{ accessItem: lucia?.items[0] }} />
            </Stack.Navigator>
          </PersonaContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  await screen.findByDisplayValue('Lucia')
  await waitFor(() => expect(client.isFetching()).toBe(0)) // Until then the editor has not begun.
  fireEvent.changeText(screen.getByDisplayValue('Lucia'), 'Lucy')
  const readAgain = () =>
    act(async () => {
      await client.refetchQueries({ queryKey: getUnitAccessQueryKey(units.everything) })
      await new Promise((resolve) => setTimeout(resolve)) // Until then the screen hasn't heard of it.
    })

  platform.addFault({ on: 'GET *access', change: { 'guests.0': null } })
  await readAgain()
  expect(screen.getByDisplayValue('Lucy')).toBeTruthy()

  platform.clearFaults()
  platform.addFault({ on: 'GET *access', remove: ['guests.0'] })
  await readAgain()
  expect(screen.queryByDisplayValue('Lucy')).toBeNull()
})
