import { NativeModules } from 'react-native'
import type * as phoneBridge from './index.native'

const mockLogEvent = jest.fn(() => {
  throw new Error('invalid event name')
})
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => 'service', logEvent: mockLogEvent }))

test('an event that the service throws at disturbs nobody', () => {
  NativeModules.RNFBAppModule = {}
  const { analytics } = jest.requireActual<typeof phoneBridge>('./index.native')
  analytics.logEvent('door-opened', { door: 7 })
  expect(mockLogEvent).toHaveBeenCalledWith('service', 'door-opened', { door: 7 })
})
