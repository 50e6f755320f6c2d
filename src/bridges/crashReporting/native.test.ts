import type { Breadcrumb, ReactNativeOptions } from '@sentry/react-native'
import type * as phoneBridge from './index.native'

const mockInit = jest.fn<void, [ReactNativeOptions]>()
jest.mock('@sentry/react-native', () => ({ init: mockInit, mobileReplayIntegration: jest.fn() }))

test('of what the app logs only the text leaves the phone', () => {
  const { crashReporting } = jest.requireActual<typeof phoneBridge>('./index.native')
  crashReporting.start({ address: 'https://key@reports.example/1', replayOnError: false })
  const pass = (breadcrumb: Breadcrumb) => mockInit.mock.lastCall?.[0].beforeBreadcrumb?.(breadcrumb)

  const request = { headers: { Authorization: 'Bearer token' }, data: 'password' }
  expect(pass({ category: 'console', message: 'Failed: Error', data: { arguments: ['Failed', request] } })).toEqual({
    category: 'console',
    message: 'Failed: Error',
  })
  const route = { category: 'navigation', data: { to: 'Dashboard' } }
  expect(pass(route)).toEqual(route)
})
