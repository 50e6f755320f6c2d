/*
 * Runs the whole app in a phone's test renderer against a local platform that is started once for
 * both tests. The first test goes from the tour through the sign-in to the dashboard. The second
 * relies on the session which that leaves behind, so it can't run alone or first. It then moves
 * through the tabs and the listed screens by way of the navigation container, and fails at the
 * first screen that logs an error, reports one or shows one.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { format } from 'node:util'
import { ImageBackground } from 'react-native'
import { screens } from '../../bench/screens'
import { arrangeDashboard, residents } from '../../local-platform'
import { crashReporting } from '../bridges/crashReporting'
import { startTestPlatform } from '../utils/http/testPlatform'
import { settled } from '../utils/testHome'
import { App } from './App'

// Nearly all of the app's code loads on the way.
configure({ asyncUtilTimeout: 40_000 })
// Far above the 40 seconds of a single wait, because a test makes many of them in a row.
jest.setTimeout(300_000)
// A list draws no further than its first rows where nothing is laid out.
beforeAll(async () => arrangeDashboard(await startTestPlatform(), 'entry_control'))

beforeEach(() => {
  // Keeps the output quiet. The second test puts its own collector in place of the one for
  // `error`.
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
})

test('a resident signs in on a phone and finds the lock', async () => {
  render(<App />)
  // The tour stays covered until its picture has loaded, which nothing does here. Each try
  // therefore reports the picture as loaded and then looks for the button.
  await waitFor(() => {
    const [picture] = screen.UNSAFE_getAllByType(ImageBackground)
    void act(() => picture?.props.onLoadEnd())
    expect(screen.getByRole('button', { name: 'Sign In' })).toBeTruthy()
  })
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }))
  fireEvent.changeText(await screen.findByLabelText('Email'), residents.ben.email)
  fireEvent.changeText(screen.getByLabelText('Password'), residents.ben.password)
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Skip' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Skip for now' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }))
  // The word must end after "Lock": "Lock, front door" would match, "Locked" wouldn't.
  expect(await screen.findByRole('button', { name: /^Lock\b/ })).toBeTruthy()
})

/**
 * Each path runs from a tab inwards. `['AccessNavigator', 'Access']` becomes `{ screen:
 * 'AccessNavigator', params: { screen: 'Access', params: undefined } }`.
 */
const insideTabs = [
  ...['Devices', 'Automations', 'Hub'].map((screen) => ['SmartHomeNavigator', 'SmartHome', screen]),
  ['AccessNavigator', 'Access'],
  ...['Home', 'Broadcasts', 'ServiceRequests', 'Amenities', 'PackagesList'].map((screen) => [
    'CommunityNavigator',
    'Community',
    screen,
  ]),
  ...['ActivityFeed', 'CommunityActivityFeed'].map((screen) => [
    'ActivityNavigator',
    'ActivityFeedTabNavigator',
    screen,
  ]),
]
/** What leads to a screen inside others. */
const getParams = ([screen, ...inner]: string[]): object | undefined =>
  screen ? { screen, params: getParams(inner) } : undefined

// Of the resident who has signed in above.
test('every screen opens, and React has nothing to complain of', async () => {
  const faults: string[] = []
  jest.spyOn(console, 'error').mockImplementation((...words) => {
    // Jest takes the library's built files, whose gestures aren't worklets.
    if (!String(words[0]).startsWith('[react-native-gesture-handler]')) faults.push(format(...words).slice(0, 600))
  })
  // An error that the app catches and reports never reaches the console, so it is collected here
  // as well.
  jest.spyOn(crashReporting, 'captureException').mockImplementation((error) => void faults.push(String(error)))
  render(<App />)
  await screen.findByRole('button', { name: /^Lock\b/ })
  const container = screen.UNSAFE_getByType(NavigationContainer).props.ref.current

  const open = async (name: string, params?: object) => {
    await act(async () => container.navigate(name, params))
    await settled()
    if (screen.queryByText('An error occurred')) faults.push('The screen says that an error occurred.')
    // The name and params are equal on both sides. They are there so that a failure shows which
    // screen it belongs to.
    expect({ name, params, faults }).toEqual({ name, params, faults: [] })
  }
  for (const path of insideTabs) await open('TabNavigator', getParams(path))
  for (const [name, params] of Object.entries(screens)) {
    await open(name, params)
    // Back to the tabs alone, so that the screens don't pile up and each opens from the same
    // state.
    await act(async () => container.resetRoot({ index: 0, routes: [{ name: 'TabNavigator' }] }))
  }
})
