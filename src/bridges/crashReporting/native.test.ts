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

test('reports and traces leave out the requests whose address opens an account', () => {
  const isTraced = mockTracing.mock.lastCall?.[0]?.shouldCreateSpanForRequest
  const invitation = 'https://platform.example/api/v1/invitations/t0k3n/accept'
  expect(pass({ category: 'xhr', data: { url: invitation } })).toBeNull()
  expect(isTraced?.(invitation)).toBe(false)

  const devices = 'https://platform.example/api/v3/units/7/devices'
  expect(pass({ category: 'xhr', data: { url: devices } })).toEqual({ category: 'xhr', data: { url: devices } })
  expect(isTraced?.(devices)).toBe(true)
})

test('a masked list fills the screen: around it the phone draws a view without a height of its own', () => {
  render(createElement(Fragment, null, crashReporting.Masked({ style: { flex: 1 }, children: 'Ann' })))
  expect(screen.toJSON()).toMatchObject({ type: 'Mask', props: { style: { flex: 1 } }, children: ['Ann'] })
})
