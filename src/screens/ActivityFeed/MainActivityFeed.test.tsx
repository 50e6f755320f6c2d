import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { endOfDay } from 'date-fns'
import { createStackNavigator } from '../../components/navigation'
import { TestProviders } from '../../utils/testProviders'
import { getDefaultActivityFeedParams } from '../../utils/units'
import { MainActivityFeed } from './MainActivityFeed'

const { Navigator, Screen } = createStackNavigator<ParamListBase>()

test('a feed until today that stays open goes on after midnight, an earlier period stays as it was chosen', async () => {
  const [evening, before] = [new Date(2026, 0, 9, 23, 58), new Date(2026, 0, 5)]
  jest.useFakeTimers({ now: evening })
  const container = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={container}>
      <TestProviders>
        <Navigator>
          <Screen name="ActivityFeed" component={MainActivityFeed} initialParams={getDefaultActivityFeedParams()} />
        </Navigator>
      </TestProviders>
    </NavigationContainer>,
  )
  const end = () => container.getCurrentRoute()?.params
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000))
  await pass(0)
  expect(end()).toMatchObject({ end: endOfDay(evening).toISOString() })
  await pass(5)
  expect(end()).toMatchObject({ end: endOfDay(Date.now()).toISOString() })

  act(() => container.setParams({ start: before.toISOString(), end: endOfDay(before).toISOString() }))
  await pass(24 * 60)
  expect(end()).toMatchObject({ end: endOfDay(before).toISOString() })
})
