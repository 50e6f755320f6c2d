import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { TestProviders } from '../../../utils/testProviders'
import { AccessForm } from './AccessForm'

const metrics = { frame: { x: 0, y: 0, width: 390, height: 800 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
const Stack = createNativeStackNavigator()
const NewGuest = ({ timezone }: { timezone: string | null }) => (
  <AccessForm
    accessItemType="temporary"
    onSubmit={() => undefined}
    defaultCountry="UnitedStates"
    isSalto={false}
    timezone={timezone}
    guard={null}
  />
)

test.each([
  ['on the phone', null, '2026-03-04T23:59:30'],
  ['at doors in Tokyo', 'Asia/Tokyo', '2026-03-04T23:59:30+09:00'],
  ['at doors in Honolulu', 'Pacific/Honolulu', '2026-03-04T23:59:30-10:00'],
])('a form that is still open after midnight %s offers no visit for the day before', async (_where, timezone, now) => {
  jest.useFakeTimers({ now: new Date(now) })
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="NewGuest">{() => <NewGuest timezone={timezone} />}</Stack.Screen>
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
  fireEvent.press(screen.getByRole('button', { name: 'Start At Time' }))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(screen.getByRole('button', { name: 'Hour: 12' })).toBeTruthy()
})
