import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { endOfDay } from 'date-fns'
import { createStackNavigator } from '../../components/navigation'
import { TestProviders } from '../../utils/testProviders'
import { getDefaultActivityFeedParams } from '../../utils/units'
import { MainActivityFeed } from './MainActivityFeed'

const { Navigator, Screen } = createStackNavigator<ParamListBase>()

/** Opens the feed with the period that was set for it at `setAt`. */
function show({ now, setAt = now }: { now: Date; setAt?: Date }) {
  jest.useFakeTimers({ now })
  const container = createNavigationContainerRef<ParamListBase>()
  const period = getDefaultActivityFeedParams(setAt.getTime())
  render(
    <NavigationContainer ref={container}>
      <TestProviders>
        <Navigator>
          <Screen name="ActivityFeed" component={MainActivityFeed} initialParams={period} />
        </Navigator>
      </TestProviders>
    </NavigationContainer>,
  )
  return {
    container,
    end: () => container.getCurrentRoute()?.params,
    pass: (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000)),
  }
}

test('a feed until today that stays open goes on after midnight, an earlier period stays as it was chosen', async () => {
  const [evening, before] = [new Date(2026, 0, 9, 23, 58), new Date(2026, 0, 5)]
  const { container, end, pass } = show({ now: evening })
  await pass(0)
  expect(end()).toMatchObject({ end: endOfDay(evening).toISOString() })
  await pass(5)
  expect(end()).toMatchObject({ end: endOfDay(Date.now()).toISOString() })

  act(() => container.setParams({ start: before.toISOString(), end: endOfDay(before).toISOString() }))
  await pass(24 * 60)
  expect(end()).toMatchObject({ end: endOfDay(before).toISOString() })
})

test('a feed until today goes on after a flight to where the day ends later', async () => {
  const afternoon = new Date(2026, 0, 9, 17, 30)
  const { container, end, pass } = show({ now: afternoon })
  act(() => container.setParams({ end: new Date(2026, 0, 9, 16, 59, 59, 999).toISOString() }))
  await pass(0)
  expect(end()).toMatchObject({ end: endOfDay(afternoon).toISOString() })
})

test('a feed whose tab is first opened the day after the one beside it goes until that day', async () => {
  const morning = new Date(2026, 0, 10, 8)
  const { end, pass } = show({ now: morning, setAt: new Date(2026, 0, 9, 20) })
  await pass(0)
  expect(end()).toMatchObject({ end: endOfDay(morning).toISOString() })
})
