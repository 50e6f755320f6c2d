import { wait } from '@habitra/utils'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { appState } from '../../bridges/appState/fake'
import { PersonaContext, type Persona } from '../../hooks/persona'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { Amenities } from './Amenities'

const Stack = createNativeStackNavigator()
const unitId = units.everything

const show = () =>
  render(
    <NavigationContainer>
      <TestProviders>
        <PersonaContext value={{ hasAmenities: true } as Persona}>
          <Stack.Navigator>
            <Stack.Screen name="Amenities" component={Amenities} initialParams={{ tab: 'ReservationsList' }} />
          </Stack.Navigator>
        </PersonaContext>
      </TestProviders>
    </NavigationContainer>,
  )

test('a reservation that has ended since the list was read is no longer among the current ones', async () => {
  const platform = await enterHome(residents.ana, unitId)
  const change = { 'records.0.end_date_time': new Date().toISOString() }
  platform.addFault({ on: 'GET /v3/units/*/amenities/reservations', change })
  show()
  expect(await screen.findByText('You don’t have any reservations at this time')).toBeTruthy()
  expect(screen.getByText('Reservations (0)')).toBeTruthy()
})

test('the history counts a reservation as soon as it has ended', async () => {
  const platform = await enterHome(residents.ana, unitId)
  const end = Date.now() + 3000
  const change = { 'records.0.end_date_time': new Date(end).toISOString(), total_records: 30 }
  platform.addFault({ on: 'GET /v3/units/*/amenities/reservations', change, times: 2 })
  show()
  expect(await screen.findByText('History (30)')).toBeTruthy()
  await act(() => wait(end - Date.now()))
  act(() => appState.changes.raise('active'))
  expect(await screen.findByText('History (2)')).toBeTruthy()
})
