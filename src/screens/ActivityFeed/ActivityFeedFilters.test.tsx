import { NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createStackNavigator } from '../../components/navigation'
import { TestProviders } from '../../utils/testProviders'
import { getDefaultActivityFeedParams } from '../../utils/units'
import { ActivityFeedFilters } from './ActivityFeedFilters'

const { Navigator, Screen } = createStackNavigator<ParamListBase>()

test('filters that stay open over midnight offer the new day', async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 9, 23, 58) })
  render(
    <NavigationContainer>
      <TestProviders>
        <Navigator>
          <Screen
            name="ActivityFeedFilters"
            component={ActivityFeedFilters}
            initialParams={getDefaultActivityFeedParams()}
          />
        </Navigator>
      </TestProviders>
    </NavigationContainer>,
  )
  await act(() => jest.advanceTimersByTimeAsync(5 * 60_000))
  fireEvent.press(screen.getByRole('button', { name: /Ending Date/ }))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(screen.getByRole('button', { name: /January 10/ })).toBeEnabled()
})
