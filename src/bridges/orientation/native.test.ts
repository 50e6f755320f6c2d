import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { Platform } from 'react-native'
import type * as phoneBridge from './index.native'

jest.mock('expo-screen-orientation', () => ({
  ...jest.requireActual('expo-screen-orientation'),
  lockAsync: jest.fn(async () => undefined),
}))

test('an iPhone that refused to turn while a camera’s screen closed is asked again once that is gone', () => {
  jest.useFakeTimers()
  jest.replaceProperty(Platform, 'OS', 'ios')
  const { orientation } = jest.requireActual<typeof phoneBridge>('./index.native')
  orientation.lock('landscape')
  orientation.lock('portrait')
  jest.mocked(lockAsync).mockClear()
  jest.advanceTimersByTime(800)
  expect(jest.mocked(lockAsync).mock.calls).toEqual([[OrientationLock.PORTRAIT_UP]])
})
