/*
 * Starts the app signed out, with a set-up that always fails, and follows it to the sign-in. Fakes
 * of the splash screen, crash reporting and traces record what the app did, and the test reads
 * their state in the order of a real start. The mocks must stand before `App` is loaded, since its
 * module begins the start at once.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ImageBackground } from 'react-native'
import type { Platform } from '../../local-platform'
import { crashReporting } from '../bridges/crashReporting/fake'
import { splash } from '../bridges/splash/fake'
import { traces } from '../bridges/traces/fake'
import { startTestPlatform } from '../utils/http/testPlatform'
import { App } from './App'

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)
jest.mock('./setup', () => {
  // The start begins while the app's module loads, before any hook of a test.
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  // Only `setup` fails. `addYupMethods`, which the app calls later from the same module, still
  // resolves.
  return { setup: () => Promise.reject(new Error('No storage')), addYupMethods: async () => undefined }
})

let platform: Platform
beforeAll(async () => {
  platform = await startTestPlatform()
})

test('a signed-out resident gets from the start to the sign-in, also when the set-up fails', async () => {
  // Already true before anything is rendered, because loading the app's module keeps the splash
  // screen.
  expect(splash.state.isKept).toBe(true)
  render(<App />)
  await waitFor(() => expect(splash.state.visible).toBe(false))
  // The failure is reported exactly once, and the app goes on without the set-up.
  expect(crashReporting.state.reports).toEqual([{ report: new Error('No storage') }])
  expect(traces.state.stopped).toEqual(['App initialization'])

  // The tour waits for its first picture.
  expect(screen.queryByRole('button', { name: 'Sign In' })).toBeNull()
  await waitFor(() => {
    const [picture] = screen.UNSAFE_getAllByType(ImageBackground)
    void act(() => picture?.props.onLoadEnd())
    expect(screen.getByRole('button', { name: 'Sign In' })).toBeTruthy()
  })

  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }))
  // Exactly one: opening the first route leaves no breadcrumb, only the change to `Login` does.
  await waitFor(() => expect(crashReporting.state.breadcrumbs).toHaveLength(1))
  expect(crashReporting.state.breadcrumbs[0]).toMatchObject({
    message: 'Route change',
    data: { from: 'Root', to: 'Login' },
  })
  await waitFor(() => expect(platform.received({ on: 'GET *versions*' })).toHaveLength(1))
})
