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

const drawEditor = () =>
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen
              name="EditAppointmentPreference"
              component={EditAppointmentPreference}
              initialParams={{ serviceRequestId: ids.serviceRequestId }}
            />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )

const findRequest = (platform: Awaited<ReturnType<typeof enterHome>>) =>
  platform.world.units
    .find(({ id }) => id === ids.unitId)
    ?.serviceRequests.find(({ service_request_id: id }) => id === ids.serviceRequestId)

test('a day that was left as it was is not put back over one from another phone, though the app has read that one', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const platform = await enterHome(residents.ana, ids.unitId)
  drawEditor()
  const save = await screen.findByRole('button', { name: 'Update Service Request Preference' })
  await waitFor(() => expect(client.isFetching()).toBe(0)) // Until then the editor has not begun.
  const request = findRequest(platform)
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

test('a visit today that can’t be had any more when it is saved stays in the form, which says so', async () => {
  // A Monday, half past eleven in Chicago.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-03-01T17:30:00Z'))
  const platform = await enterHome(residents.ana, ids.unitId)
  const today = { appt_pref_loc_date: '2027-03-01', appt_pref_timeframe: 'afternoon' }
  Object.assign(findRequest(platform) ?? {}, today)
  drawEditor()
  expect(await screen.findByRole('button', { name: 'Time Slot, Afternoon' })).toBeTruthy()
  await waitFor(() => expect(client.isFetching()).toBe(0))
  clock.mockReturnValue(Date.parse('2027-03-01T18:01:00Z'))
  fireEvent.press(screen.getByRole('button', { name: 'Update Service Request Preference' }))
  expect(await screen.findByText('The selected date is no longer available')).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Date, 03/01/2027' })).toBeTruthy()
})

test('the form waits for the days that can be had: an empty one would take back the visit that was agreed', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-03-01T17:30:00Z'))
  const platform = await enterHome(residents.ana, ids.unitId)
  const agreed = { appt_pref_loc_date: '2027-03-02', appt_pref_timeframe: 'morning' }
  Object.assign(findRequest(platform) ?? {}, agreed)
  platform.addFault({ on: 'GET *service-requests/new', status: 500, times: 1 })
  drawEditor()
  await screen.findByRole('button', { name: 'Update Service Request Preference' })
  expect(screen.getByRole('button', { name: 'Time Slot, Morning' })).toBeTruthy()
})
