import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { TestProviders } from '../../../utils/testProviders'
import { AccessForm } from './AccessForm'

const metrics = { frame: { x: 0, y: 0, width: 390, height: 800 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
const Stack = createNativeStackNavigator()
const NewGuest = () => (
  <AccessForm
    accessItemType="temporary"
    onSubmit={() => undefined}
    defaultCountry="UnitedStates"
    isSalto={false}
    guard={null}
  />
)

test('a form that is still open after midnight offers no visit for the day before', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 23, 59, 30) })
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="NewGuest" component={NewGuest} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
    { wrapper: TestProviders },
  )
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  fireEvent.press(screen.getByRole('button', { name: 'Start At Date' }))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(screen.getByLabelText(/March 4th/)).toBeDisabled()
  expect(screen.getByLabelText(/March 5th/)).toBeEnabled()
})
