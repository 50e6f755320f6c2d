import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { PersonaContext, type Persona } from '../../hooks/persona'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { LockStatusTestScreen } from './LockStatusTest'

const Stack = createNativeStackNavigator()
const FRONT_DOOR = 2001
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name })
  await act(async () => fireEvent.press(button))
}

test('a lock that jams while the resident tries it is found to be jammed, even after midnight', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 24 * 60 * 60 * 1000)
  render(
    <NavigationContainer>
      <TestProviders>
        <PersonaContext value={{ hasInAppTicketsEnabled: true, communityIntegrationInfo: [] as string[] } as Persona}>
          <Stack.Navigator>
            <Stack.Screen
              name="TroubleshootLockStatusTest"
              component={LockStatusTestScreen}
              initialParams={{ id: FRONT_DOOR }}
            />
            <Stack.Screen name="TroubleshootLockSoundTest">{() => <Text>Nothing found</Text>}</Stack.Screen>
            <Stack.Screen name="TroubleshootLockJammedError">{() => <Text>Jammed</Text>}</Stack.Screen>
          </Stack.Navigator>
        </PersonaContext>
      </TestProviders>
    </NavigationContainer>,
  )
  await screen.findByRole('button', { name: 'Next' })
  clock.mockRestore()
  await press('Next')
  await settled()
  platform.changeAtDevice({ id: FRONT_DOOR, attributes: [{ name: 'notifications', state: 'jammed' }] })
  await press('Yes')
  expect(await screen.findByText('Jammed')).toBeTruthy()
})
