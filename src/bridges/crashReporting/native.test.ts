import type { Breadcrumb, ReactNativeOptions, reactNativeTracingIntegration } from '@sentry/react-native'
import { render, screen } from '@testing-library/react-native'
import { createElement, Fragment } from 'react'
import type * as phoneBridge from './index.native'

const mockInit = jest.fn<void, [ReactNativeOptions]>()
const mockTracing = jest.fn<void, Parameters<typeof reactNativeTracingIntegration>>()
jest.mock('@sentry/react-native', () => ({
  init: mockInit,
  mobileReplayIntegration: jest.fn(),
  reactNativeTracingIntegration: mockTracing,
  Mask: 'Mask',
}))

const { crashReporting } = jest.requireActual<typeof phoneBridge>('./index.native')
beforeAll(() => {
  crashReporting.start({ address: 'https://key@reports.example/1', replayOnError: false })
})
const pass = (breadcrumb: Breadcrumb) => mockInit.mock.lastCall?.[0].beforeBreadcrumb?.(breadcrumb)

test('of what the app logs only the text leaves the phone', () => {
  const request = { headers: { Authorization: 'Bearer token' }, data: 'password' }
  expect(pass({ category: 'console', message: 'Failed: Error', data: { arguments: ['Failed', request] } })).toEqual({
    category: 'console',
    message: 'Failed: Error',
  })
  const route = { category: 'navigation', data: { to: 'Dashboard' } }
  expect(pass(route)).toEqual(route)
})

test.each([
  ['an account', '/v1/invitations/t0k3n/accept', false],
  ['a call at the door', '/v1/resident-notifications?unit_id=7&custom_data.token=t0k3n', false],
  ['nothing', '/v3/units/7/devices', true],
])('reports and traces hold only addresses that open nothing: %s', (_what, path, isKept) => {
  const url = `https://platform.example/api${path}`
  const request = { category: 'xhr', data: { url } }
  expect(pass(request)).toEqual(isKept ? request : null)
  expect(mockTracing.mock.lastCall?.[0]?.shouldCreateSpanForRequest?.(url)).toBe(isKept)
})

test('a masked list fills the screen: around it the phone draws a view without a height of its own', () => {
  render(createElement(Fragment, null, crashReporting.Masked({ style: { flex: 1 }, children: 'Ann' })))
  expect(screen.toJSON()).toMatchObject({ type: 'Mask', props: { style: { flex: 1 } }, children: ['Ann'] })
})
