import { isLeftOverTap } from '@habitra/hooks'
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { getUnitInfo } from '../../utils/units'
import ChangeUnit from '.'

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  await enterHome(residents.ana, units.everything)
})

const Stack = createStackNavigator<RouteParams>()
const routes = [{ name: 'TabNavigator' }, { name: 'MoreNavigator' }, { name: 'ChangeUnit' }]
const container = createNavigationContainerRef()

const App = () => (
  <NavigationContainer ref={container} initialState={{ routes }}>
    <Stack.Navigator>
      <Stack.Screen name="TabNavigator">{() => <Text>Dashboard</Text>}</Stack.Screen>
      <Stack.Screen name="MoreNavigator">{() => <Text>More</Text>}</Stack.Screen>
      <Stack.Screen name="ChangeUnit" component={ChangeUnit} />
    </Stack.Navigator>
  </NavigationContainer>
)

test.each([
  ['another unit starts the tabs afresh', 'Apartment 118', units.plain, ['TabNavigator']],
  ['the current unit changes nothing', 'Apartment 204', units.everything, ['TabNavigator', 'MoreNavigator']],
  ['closing it changes nothing', 'Close', units.everything, ['TabNavigator', 'MoreNavigator']],
])('%s', async (_why, button, unitId, left) => {
  render(<App />, { wrapper: TestProviders })
  await screen.findByText('JUNIPER COURT')
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Apartment 204')
  fireEvent.press(screen.getByRole('button', { name: button }))
  await waitFor(() => expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(left))
  expect(await getUnitInfo()).toMatchObject({ unitId })
})

test('the second half of the double tap that opened the list chooses no unit', async () => {
  render(<App />, { wrapper: TestProviders })
  await screen.findByText('JUNIPER COURT')
  const unit = screen.getByRole('button', { name: 'Apartment 118' })
  isLeftOverTap('opens the list')
  fireEvent.press(unit, { nativeEvent: { timestamp: 1 } })
  expect(await getUnitInfo()).toMatchObject({ unitId: units.everything })
})
