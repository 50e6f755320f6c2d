import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { TestProviders } from '../../utils/testProviders'
import { DayList } from '.'

const entries = [{ time: new Date(2026, 2, 4, 18).toISOString() }]
const metrics = { frame: { x: 0, y: 0, width: 390, height: 800 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
const feed = {
  data: entries,
  isLoading: false,
  error: null,
  hasNextPage: false,
  totalPages: 1,
  totalRecords: 1,
  onEndReached: () => undefined,
  refreshing: false,
  onRefresh: async () => undefined,
}

const Stack = createNativeStackNavigator()
const Feed = () => (
  <DayList {...feed} getTime={({ time }) => time} getKey={({ time }) => time} ItemComponent={() => <Text>Door</Text>} />
)

test('what happened today was yesterday after midnight, though nothing new has happened', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 23, 59, 30) })
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Feed" component={Feed} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
    { wrapper: TestProviders },
  )
  expect(await screen.findByText('Today')).toBeTruthy()
  act(() => jest.advanceTimersByTime(60_000))
  expect(screen.getByText('Yesterday')).toBeTruthy()
})
