import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../../components/navigation'
import { client } from '../../../utils/queryClient'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { getServiceRequestQueryKey } from '../queries'
import { EditAppointmentPreference } from './EditAppointmentPreference'

const Stack = createStackNavigator<RouteParams>()
const ids = { unitId: units.everything, serviceRequestId: 'request-1042' }

test('a day that was left as it was is not put back over one from another phone, though the app has read that one', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const platform = await enterHome(residents.ana, ids.unitId)
  const params = { serviceRequestId: ids.serviceRequestId }
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen
              name="EditAppointmentPreference"
              component={EditAppointmentPreference}
              initialParams={params}
            />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  const save = await screen.findByRole('button', { name: 'Update Service Request Preference' })
  await waitFor(() => expect(client.isFetching()).toBe(0)) // Until then the editor has not begun.
  const request = platform.world.units
    .find(({ id }) => id === ids.unitId)
    ?.serviceRequests.find(({ service_request_id: id }) => id === ids.serviceRequestId)
  const chosen = { appt_pref_loc_date: '2031-01-08', appt_pref_timeframe: 'morning' }
  Object.assign(request ?? {}, chosen, { rev: '7' })
  await act(() => client.refetchQueries({ queryKey: getServiceRequestQueryKey(ids) }))
  await act(() => new Promise((resolve) => setTimeout(resolve, 20))) // The editor hears of it a moment later.
  // The platform refuses the state from before; of what it does then, only the reply gets lost.
  const SAVE = 'PATCH *service-requests*'
  platform.addFault({ on: SAVE, times: 1 })
  platform.addFault({ on: SAVE, times: 1, cutOff: true })
  fireEvent.press(save)
  await waitFor(() => expect(screen.getByText('Appointment preference updated')).toBeTruthy())
  expect(request).toMatchObject(chosen)
})
