import 'react-native-gesture-handler/jestSetup'
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ImageBackground } from 'react-native'
import { arrangeDashboard, residents } from '../../local-platform'
import { startTestPlatform } from '../utils/http/testPlatform'
import { App } from './App'

/*
 * The app with the phones' own side of every bridge, over stand-ins for the native modules. Outside services and the
 * app's own modules are absent, as in a build without them. A bridge over a further native module adds its stand-in.
 */
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
)
jest.mock('react-native-keychain', () => {
  const entries = new Map<string, { username: string; password: string }>()
  return {
    ACCESS_CONTROL: {},
    ACCESSIBLE: {},
    getSupportedBiometryType: async () => null,
    getInternetCredentials: async (server: string) => entries.get(server) ?? false,
    setInternetCredentials: async (server: string, username: string, password: string) =>
      entries.set(server, { username, password }),
    resetInternetCredentials: async ({ server }: { server: string }) => void entries.delete(server),
  }
})
jest.mock('react-native-permissions', () => ({ requestNotifications: async () => ({ status: 'granted' }) }))

// Builds load these when they are first used, which a build without the service never does.
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('@react-native-firebase/installations', () => ({}))
jest.mock('@react-native-firebase/perf', () => ({}))
jest.mock('@react-native-firebase/remote-config', () => ({}))
jest.mock('react-native-branch', () => ({}))

// Nearly all of the app's code loads on the way.
configure({ asyncUtilTimeout: 40_000 })
jest.setTimeout(120_000)
// A list draws no further than its first rows where nothing is laid out.
beforeAll(async () => arrangeDashboard(await startTestPlatform(), 'entry_control'))

test('a resident signs in on a phone and finds the lock', async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  render(<App />)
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
  expect(await screen.findByRole('button', { name: /^Lock\b/ })).toBeTruthy()
})
