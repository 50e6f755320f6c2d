import { NavigationContainer, type ParamListBase, type RouteProp } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Platform, Text } from 'react-native'
import { residents, units } from '../../../../local-platform'
import { analytics } from '../../../bridges/analytics/fake'
import { wallet } from '../../../bridges/wallet/fake'
import { createStackNavigator } from '../../../components/navigation'
import { PersonaContextProvider } from '../../../hooks/persona'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import DashboardMyAccessWidget from './DashboardMyAccessWidget'

const { Navigator, Screen } = createStackNavigator<ParamListBase>()
const MyAccess = ({ route }: { route: RouteProp<ParamListBase> }) => <Text>{JSON.stringify(route.params)}</Text>

const renderDashboard = () =>
  render(
    <NavigationContainer>
      <TestProviders>
        <PersonaContextProvider>
          <Navigator>
            <Screen name="Dashboard" component={DashboardMyAccessWidget} />
            <Screen name="MyAccess" component={MyAccess} />
          </Navigator>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )

afterEach(() => jest.restoreAllMocks())

test("under the wallet's sheet the resident's access opens, which counts as no tap on the card", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue('17.4' as never)
  const platform = await enterHome(residents.ben, units.everything)
  platform.addFault({ on: 'GET *access', change: { user: { provisioned_passes: { apple_phone: false } } } })
  renderDashboard()
  fireEvent.press(await screen.findByRole('button', { name: 'Add to Apple Wallet' }))
  await waitFor(() => expect(wallet.state.requested).toHaveLength(1))
  expect(screen.queryByText(/My Access/)).toBeNull()
  act(() => wallet.presented.raise())
  expect(await screen.findByText(/"name":"My Access"/)).toBeTruthy()
  expect(analytics.state.events).toEqual([])
})

test('a code that is looked at is the one that opens the door, though another phone has changed it', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  renderDashboard()
  const hidden = await screen.findByRole('button', { name: /^Access Code hidden/ })
  const home = platform.world.units.find(({ id }) => id === units.everything)
  for (const pin of home?.access.get(residents.ben.id)?.resident.pin_codes ?? []) pin.code = '836241'
  const later = Date.now() + 60_000
  jest.spyOn(Date, 'now').mockImplementation(() => later)
  fireEvent.press(hidden)
  expect(await screen.findByText('836241')).toBeTruthy()
})

test('codes that cannot be read can be asked for again', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  platform.addFault({ on: 'GET *access', change: { resident: null } })
  renderDashboard()
  const retry = await screen.findByRole('button', { name: 'Try again' })
  expect(screen.getByText("This can't be shown right now")).toBeTruthy()
  platform.clearFaults()
  fireEvent.press(retry)
  expect(await screen.findByRole('button', { name: /^Access Code hidden/ })).toBeTruthy()
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull()
})
