import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { createStackNavigator } from '../../../components/navigation'
import { PersonaContextProvider } from '../../../hooks/persona'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import DashboardPackagesWidget from './DashboardPackagesWidget'

const { Navigator, Screen } = createStackNavigator()

test('what waits is found behind pages of what was picked up', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const [waiting, pickedUp] = home?.packages ?? []
  if (!home || !waiting || !pickedUp) throw new Error('The home has no packages')
  const others = Array.from({ length: 200 }, (_, index) => ({ ...pickedUp, id: 8000 + index }))
  home.packages = [...others, { ...waiting, description: 'Below the stairs' }]
  render(
    <NavigationContainer>
      <TestProviders>
        <PersonaContextProvider>
          <Navigator>
            <Screen name="Dashboard">{() => <DashboardPackagesWidget unitId={units.everything} />}</Screen>
          </Navigator>
        </PersonaContextProvider>
      </TestProviders>
    </NavigationContainer>,
  )
  expect(await screen.findByText('Below the stairs')).toBeTruthy()
})
