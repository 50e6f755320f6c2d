import { waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { registerPushNotificationToken } from '.'
import { residents, type Platform as Server } from '../../../local-platform'
import { permissions } from '../../bridges/permissions/fake'
import { push } from '../../bridges/push/fake'
import { supportChat } from '../../bridges/supportChat/fake'
import { enterHome } from '../testHome'

const REGISTRATION = 'POST /v1/mobile-devices'
let platform: Server

beforeEach(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockReset().mockImplementation()
  platform = await enterHome(residents.ben)
})
afterEach(() => jest.restoreAllMocks())

const getTokens = () =>
  platform.received({ on: REGISTRATION }).map(({ body }) => (body as { notification_token: string }).notification_token)

test('the platform and the support chat learn the token, refused notifications or not, and each new one', async () => {
  await registerPushNotificationToken()
  push.tokens.raise({ token: 'second' })
  await waitFor(() => expect(supportChat.state.pushToken).toBe('second'))
  expect(getTokens()).toEqual(['push-token', 'second'])
})

test('an iPhone sends its token once the phone has one', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  await registerPushNotificationToken()
  expect(push.state.isRegistered).toBe(true)
  push.tokens.raise({ token: 'from the phone' })
  await waitFor(() => expect(getTokens()).toEqual(['from the phone']))
})

test('an iPhone without push messages says why, and asks nobody to allow them', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const ask = jest.spyOn(permissions, 'requestNotifications')
  push.state.failure = new Error('no entitlement')
  await registerPushNotificationToken()
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('no entitlement'))
  expect(ask).not.toHaveBeenCalled()
  push.state.failure = undefined
  await registerPushNotificationToken()
  expect(ask).toHaveBeenCalledTimes(1)
})

test.each([
  ['a refusal is noted', { status: 422 }, 1],
  ['a missing network is not', { cutOff: true }, 0],
])('%s', async (_why, fault, warnings) => {
  platform.addFault({ on: REGISTRATION, ...fault })
  await registerPushNotificationToken()
  expect(supportChat.state.pushToken).toBeUndefined()
  expect(jest.mocked(console.warn).mock.calls).toHaveLength(warnings)
})
