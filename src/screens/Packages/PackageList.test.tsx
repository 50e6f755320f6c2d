import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { render, screen } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { PackageList } from './PackageList'

const Stack = createNativeStackNavigator()

test('nobody is told that no package waits when the one that may wait cannot be read', async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  platform.addFault({ on: 'GET /v2/units/*/packages', change: { 'records.0': null } })
  render(
    <NavigationContainer>
      <TestProviders>
        <Stack.Navigator>
          <Stack.Screen name="Packages" component={PackageList} />
        </Stack.Navigator>
      </TestProviders>
    </NavigationContainer>,
  )
  expect(await screen.findByText('History (1)')).toBeTruthy()
  expect(screen.getByText("This can't be shown right now")).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy()
  expect(screen.queryByText(/don’t have any packages/)).toBeNull()
})
