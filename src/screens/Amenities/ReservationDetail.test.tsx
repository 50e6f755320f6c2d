import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { DialogContextProvider } from '../../components/DialogQueue'
import { KeptUnit } from '../../components/KeptUnit'
import { PersonaContextProvider } from '../../hooks/persona'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { ReservationDetail } from './ReservationDetail'
import { ReservationsStack } from './ReservationsStack'

const Stack = createNativeStackNavigator()
const Inbox = () => <Text>Inbox</Text>

test('the reminder of a reservation leads back where the community has switched its amenities off since', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  platform.setUnit({ id: units.everything, features: { amenities_enabled: false } })
  const reminder = { name: 'ReservationDetail', params: { reservationId: 'reservation-1' } }
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Inbox' }, reminder] }}>
      <TestProviders>
        <PersonaContextProvider>
          <Stack.Navigator>
            <Stack.Screen name="Inbox" component={Inbox} />
            <Stack.Screen name="ReservationDetail" component={ReservationDetail} />
          </Stack.Navigator>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )
  expect(await screen.findByText('This reservation no longer exists')).toBeTruthy()
  expect(screen.getByText('Inbox')).toBeTruthy()
})

test('a reservation can be cancelled, and says when it is, though its amenity can no longer be read', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  platform.addFault({ on: 'GET */amenities/amenity-*', status: 429 })
  const reservation = { name: 'ReservationDetail', params: { reservationId: 'reservation-1' } }
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Inbox' }, reservation] }}>
      <TestProviders>
        <PersonaContextProvider>
          <DialogContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="Inbox" component={Inbox} />
              <Stack.Screen name="ReservationDetail" component={ReservationDetail} />
            </Stack.Navigator>
          </DialogContextProvider>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )
  expect(await screen.findByText(/AM|PM/)).toBeTruthy()
  await waitFor(() => expect(platform.received({ on: 'GET */amenities/amenity-*' })).toHaveLength(1))
  await waitFor(() => expect(screen.queryByText('Amenity')).toBeNull())
  expect(screen.getByRole('button', { name: 'Cancel Reservation' })).toBeTruthy()
})

test('who cancels a reservation of a home that the app has left is not shown the other home’s reservations', async () => {
  await enterHome(residents.ana, units.plain)
  const container = createNavigationContainerRef()
  const routes = [{ name: 'TabNavigator' }, { name: 'Inbox' }, { name: 'Reservation' }]
  render(
    <NavigationContainer ref={container} initialState={{ routes }}>
      <PlatformProvider>
        <TestProviders>
          <DialogContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="TabNavigator" component={Inbox} />
              <Stack.Screen name="Inbox" component={Inbox} />
              <Stack.Screen
                name="Reservation"
                component={ReservationDetail}
                initialParams={{ reservationId: 'reservation-1', unit: { unitId: units.everything } }}
                layout={({ children }) => <KeptUnit>{children}</KeptUnit>}
              />
            </Stack.Navigator>
          </DialogContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel Reservation' }))
  await screen.findByText(/^Are you sure/)
  fireEvent.press(screen.getAllByRole('button', { name: 'Cancel Reservation' }).at(-1) ?? screen.root)
  await waitFor(() => expect(container.getRootState()?.routes.at(-1)?.name).not.toBe('Reservation'))
  expect(container.getRootState()?.routes.at(-1)?.name).toBe('Inbox')
})

test('two taps on "Modify" open one form, which one step back closes', async () => {
  await enterHome(residents.ana, units.everything)
  const container = createNavigationContainerRef()
  const reservation = { name: 'ReservationDetail', params: { reservationId: 'reservation-1' } }
  render(
    <NavigationContainer ref={container} initialState={{ routes: [reservation] }}>
      <TestProviders>
        <PersonaContextProvider>
          <DialogContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="ReservationDetail" component={ReservationDetail} />
              <Stack.Screen name="ReservationUpdate">{() => <Text>Form</Text>}</Stack.Screen>
            </Stack.Navigator>
          </DialogContextProvider>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )
  const modify = await screen.findByRole('button', { name: 'Modify' })
  act(() => {
    fireEvent.press(modify)
    fireEvent.press(modify)
  })
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['ReservationDetail', 'ReservationUpdate'])
})

test('on an iPhone a reservation that is being reviewed is not lost by pulling the sheet down', async () => {
  await enterHome(residents.ana, units.everything)
  const reservation = {
    amenity_id: 'amenity-1',
    start_date_time: '2030-01-01T10:00Z',
    end_date_time: '2030-01-01T11:00Z',
  }
  const state = { routes: [{ name: 'ReservationReview', params: { reservation } }] }
  render(
    <NavigationContainer initialState={{ routes: [{ name: 'Inbox' }, { name: 'Reservations', state }] }}>
      <TestProviders>
        <PersonaContextProvider>
          <Stack.Navigator screenOptions={{ presentation: 'modal' }}>
            <Stack.Screen name="Inbox" component={Inbox} />
            <Stack.Screen name="Reservations" component={ReservationsStack} />
          </Stack.Navigator>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )
  expect(await screen.findByText('Submit Reservation')).toBeTruthy()
  const screens = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSScreen')
  const sheet = screens.find(({ props }) => props.stackPresentation === 'modal')
  expect(sheet?.props.gestureEnabled).toBe(false)
})
