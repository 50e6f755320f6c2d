import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { DialogContextProvider } from '../../../components/DialogQueue'
import { createStackNavigator, type RouteParams } from '../../../components/navigation'
import { PersonaContextProvider } from '../../../hooks/persona'
import { client } from '../../../utils/queryClient'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { NewServiceRequest } from './NewServiceRequest'

const Stack = createStackNavigator<RouteParams>()

test('what was typed stays when the app asks once more for the days of visits that it could not read', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  const DAYS = 'GET *service-requests/new'
  platform.addFault({ on: DAYS, status: 429 })
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <PersonaContextProvider>
            <DialogContextProvider>
              <Stack.Navigator>
                <Stack.Screen name="NewServiceRequest" component={NewServiceRequest} />
              </Stack.Navigator>
            </DialogContextProvider>
          </PersonaContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  fireEvent.changeText(await screen.findByLabelText('Description'), 'The sink leaks')
  await waitFor(() => expect(client.isFetching()).toBe(0))
  const asked = platform.received({ on: DAYS }).length
  // As after a photo.
  act(() => client.getQueryCache().onFocus())
  await waitFor(() => expect(platform.received({ on: DAYS }).length).toBeGreaterThan(asked))
  await waitFor(() => expect(client.isFetching()).toBe(0))
  expect(screen.getByDisplayValue('The sink leaks')).toBeTruthy()
})
