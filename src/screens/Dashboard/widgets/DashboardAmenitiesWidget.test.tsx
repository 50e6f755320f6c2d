import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { createStackNavigator } from '../../../components/navigation'
import { PersonaContextProvider } from '../../../hooks/persona'
import { enterHome } from '../../../utils/testHome'
import { client } from '../../../utils/queryClient'
import { TestProviders } from '../../../utils/testProviders'
import DashboardAmenitiesWidget from './DashboardAmenitiesWidget'

const { Navigator, Screen } = createStackNavigator()

const drawWidget = () =>
  render(
    <NavigationContainer>
      <TestProviders>
        <PersonaContextProvider>
          <Navigator>
            <Screen name="Dashboard">{() => <DashboardAmenitiesWidget unitId={units.everything} />}</Screen>
          </Navigator>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )

test('a reservation leaves a dashboard that stays open once it has ended', async () => {
  jest.useFakeTimers({ advanceTimers: true })
  const platform = await enterHome(residents.ben, units.everything)
  const [reservation] = platform.world.units.find(({ id }) => id === units.everything)?.reservations ?? []
  if (!reservation) throw new Error('Nothing is reserved')
  reservation.end_date_time = new Date(Date.now() + 90_000).toISOString()
  drawWidget()
  expect(await screen.findByText('Rooftop Grill')).toBeTruthy()
  act(() => jest.advanceTimersByTime(60_000))
  expect(screen.getByText('Rooftop Grill')).toBeTruthy()
  act(() => jest.advanceTimersByTime(60_000))
  expect(screen.queryByText('Rooftop Grill')).toBeNull()
  // What those minutes have begun to read would fail once the platform is gone.
  await waitFor(() => expect(client.isFetching()).toBe(0))
})

test('a reservation shows its time also while its amenity cannot be read', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const platform = await enterHome(residents.ben, units.everything)
  const [reservation] = platform.world.units.find(({ id }) => id === units.everything)?.reservations ?? []
  platform.addFault({ on: 'GET /v3/units/*/amenities', change: { 'records.0.id': 'another' } })
  platform.addFault({ on: `GET /v3/units/*/amenities/${reservation?.amenity_id}`, status: 429 })
  drawWidget()
  expect(await screen.findByText('Reservation')).toBeTruthy()
})
