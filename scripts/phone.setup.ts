import { NativeModules } from 'react-native'

/*
 * Stand-ins for the native modules, for tests of the app with the phones' own side of every bridge. Outside services and
 * the app's own modules are absent, as in a build without them. A bridge over a further native module adds its stand-in.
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
jest.mock('react-native-permissions', () => ({
  check: async () => 'granted',
  request: async () => 'granted',
  requestNotifications: async () => ({ status: 'granted' }),
}))
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  getDevicePushTokenAsync: async () => Promise.reject(new Error('no service')),
  unregisterForNotificationsAsync: async () => undefined,
  getLastNotificationResponse: () => null,
  addPushTokenListener: () => ({ remove() {} }),
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
}))

// Builds load these when they are first used, which a build without the service never does.
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('@react-native-firebase/installations', () => ({}))
jest.mock('@react-native-firebase/perf', () => ({}))
jest.mock('@react-native-firebase/remote-config', () => ({}))
jest.mock('react-native-branch', () => ({}))

jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ addListener: () => ({ remove() {} }), play() {}, pause() {} }),
  VideoView: () => null,
}))
// The library's own stand-in still answers by a callback.
Object.defineProperty(NativeModules, 'ImageLoader', { value: { getSize: async () => [320, 240] } })
// They take every call and do nothing: pages stay empty, and calls don't come about.
for (const name of ['RNCWebViewModule', 'TWVideoModule', 'WebRTCModule'])
  Object.defineProperty(NativeModules, name, { value: new Proxy({}, { get: () => () => undefined }) })
jest.mock('react-native-pager-view/lib/commonjs/PagerViewNativeComponent', () => ({
  __esModule: true,
  default: jest.requireActual('react-native-pager-view/lib/commonjs/PagerViewNativeComponent').default,
  Commands: { setPage() {}, setPageWithoutAnimation() {}, setScrollEnabledImperatively() {} },
}))
// Both phones have it, and the calls add to it.
Object.defineProperty(globalThis, 'navigator', { value: {} })
