import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { HeaderHeightContext } from '@react-navigation/elements'
import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { makeMutable } from 'react-native-reanimated'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { NavigationHeader, useFloatingHeaderHeight, useHeaderGreeting, useStackHeaderScrollHandler } from '.'
import { analytics } from '../../bridges/analytics/fake'
import { appState } from '../../bridges/appState/fake'
import { hasUnreadResidentNotificationsQueryKey } from '../../hooks/residentNotifications'
import { getProfileQueryKey } from '../../utils/profile'
import { client } from '../../utils/queryClient'
import { TestProviders } from '../../utils/testProviders'
import { unitInfoQueryKey } from '../../utils/units'
import { createStackNavigator, type HeaderProps } from '../navigation'
import { smallTitleOpacity } from './collapse'

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()
const header = (props: HeaderProps) => <NavigationHeader {...props} />
const Empty = () => null

const CommunityStack = () => (
  <Stack.Navigator screenOptions={{ header }}>
    <Stack.Screen name="Community" component={Empty} options={{ title: 'Community' }} />
  </Stack.Navigator>
)
const TabScreens = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="CommunityNavigator" component={CommunityStack} />
  </Tabs.Navigator>
)

test('the header of a tab leads to the inbox, whose own header leads back', () => {
  client.setQueryData(unitInfoQueryKey, { unitId: 7 })
  client.setQueryData(hasUnreadResidentNotificationsQueryKey({ unit_id: [7] }), true)
  client.setQueryData(getProfileQueryKey(), {})
  render(
    <TestProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ header }}>
          <Stack.Screen name="TabNavigator" component={TabScreens} options={{ headerShown: false }} />
          <Stack.Screen name="Inbox" component={Empty} options={{ title: 'Inbox', hideBigTitle: true }} />
        </Stack.Navigator>
      </NavigationContainer>
    </TestProviders>,
  )
  expect(screen.queryByRole('button', { name: 'Go back' })).toBeNull()
  expect(screen.getByRole('button', { name: 'Account Settings' })).toBeTruthy()
  expect(screen.getByHintText('Navigates to notifications inbox. You have unread notifications')).toBeTruthy()

  fireEvent.press(screen.getByRole('button', { name: 'Notifications' }))
  expect(analytics.state.events).toMatchObject([
    { name: 'view_notifications_inbox', parameters: { ui_element: 'Community tab - Notifications Inbox' } },
  ])
  expect(screen.getByRole('heading', { name: 'Inbox' })).toBeTruthy()
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }), {})
  expect(screen.queryByRole('heading', { name: 'Inbox' })).toBeNull()
  client.clear()
})

test('what the header covers is as high before it is measured, and while its screen is covered', () => {
  // The toolkit takes it for an Android phone's own header.
  let height = 24 + 56
  const wrapper = ({ children }: PropsWithChildren) => (
    <SafeAreaInsetsContext value={{ top: 24, bottom: 0, left: 0, right: 0 }}>
      <HeaderHeightContext value={height}>{children}</HeaderHeightContext>
    </SafeAreaInsetsContext>
  )
  const { result, rerender } = renderHook(useFloatingHeaderHeight, { wrapper })
  expect(result.current).toBe(68)
  height = 90
  rerender({})
  height = 0
  rerender({})
  expect(result.current).toBe(90)
})

test('the header keeps the scroll of a page that is only covered, and loses it to another tab', () => {
  jest.useFakeTimers()
  const published: unknown[] = []
  const Page = () => {
    useStackHeaderScrollHandler()
    return null
  }
  const Pages = () => (
    <Tabs.Navigator screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="Devices" component={Page} />
      <Tabs.Screen name="Hub" component={Empty} />
    </Tabs.Navigator>
  )
  const watched = ({ options }: HeaderProps) => {
    published.push(options.scrollValue)
    return null
  }
  const ref = createNavigationContainerRef<Record<'SmartHome' | 'Inbox' | 'Hub', undefined>>()
  render(
    <TestProviders>
      <NavigationContainer ref={ref}>
        <Stack.Navigator screenOptions={{ header: watched }}>
          <Stack.Screen name="SmartHome" component={Pages} />
          <Stack.Screen name="Inbox" component={Empty} options={{ headerShown: false }} />
        </Stack.Navigator>
      </NavigationContainer>
    </TestProviders>,
  )
  act(() => jest.runOnlyPendingTimers())
  const scroll = published.at(-1)
  expect(scroll).toBeDefined()

  published.length = 0
  act(() => ref.navigate('Inbox'))
  act(() => ref.goBack())
  expect(new Set(published)).toEqual(new Set([scroll]))
  act(() => ref.dispatch(CommonActions.navigate('SmartHome', { screen: 'Hub' })))
  expect(published.at(-1)).toBeUndefined()
})

test.each([
  ['pulled down', -20, 0],
  ['half way', 50, 0.42],
  ['the big title just gone', 60, 0.72],
  ['further than the header goes', 500, 1],
])('the small title, %s', (_why, scrolled, opacity) => {
  expect(smallTitleOpacity(makeMutable(scrolled))).toBeCloseTo(opacity, 2)
})

test.each([
  ['11:59', 'Good Morning'],
  ['12:00', 'Good Afternoon'],
  ['16:59', 'Good Afternoon'],
  ['17:00', 'Good Evening'],
  ['00:00', 'Good Morning'],
])('at %s the greeting is %s', (time, greeting) => {
  jest.useFakeTimers({ now: new Date(`2026-03-02T${time}:00`) })
  expect(renderHook(useHeaderGreeting).result.current).toBe(greeting)
})

test('whoever opens the app again in the morning is greeted by that time of day, also when the phone’s timers have slept', () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T22:00:00') })
  const { result } = renderHook(useHeaderGreeting)
  jest.setSystemTime(new Date('2026-03-03T07:00:00'))
  act(() => appState.changes.raise('active'))
  expect(result.current).toBe('Good Morning')
})
