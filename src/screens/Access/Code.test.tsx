import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type MyAccessRoutes } from '../../components/navigation'
import { PersonaContextProvider } from '../../hooks/persona'
import { getUnitAccessQueryKey } from '../../hooks/unitAccess'
import { getAccessGroups } from '../../utils/accessItems'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { unitAccessApi } from '../../utils/unitAccess'
import { Code } from './Code'

const Stack = createStackNavigator<MyAccessRoutes>()

test('a guest who cannot be read while the resident confirms is revoked all the same', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(console, 'error').mockImplementation() // Nothing lies below the screen to which it could close.
  jest.spyOn(console, 'warn').mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const [, lucia] = getAccessGroups(await unitAccessApi.getUnitAccess(units.everything))
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <PersonaContextProvider>
            <Stack.Navigator>
              <Stack.Screen
                name="Code"
                component={Code}
                initialParams={{ name: lucia?.name, itemID: String(lucia?.items[0].id) }}
              />
            </Stack.Navigator>
          </PersonaContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  fireEvent.press(await screen.findByRole('button', { name: 'Revoke Access' }))
  platform.addFault({ on: 'GET *access', change: { 'guests.0': null } })
  await act(() => client.refetchQueries({ queryKey: getUnitAccessQueryKey(units.everything) }))
  await screen.findByText('No Access Codes')
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }))
  await waitFor(() => expect(platform.received({ on: 'DELETE *codes*' })).toHaveLength(1))
})
