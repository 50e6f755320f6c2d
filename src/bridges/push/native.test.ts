import type * as Expo from 'expo'
import type * as phoneBridge from './index.native'

type Module = InstanceType<typeof Expo.NativeModule>

const mockModules = new Map<string, Module>()
jest.mock('expo', () => {
  const expo = jest.requireActual<typeof Expo>('expo')
  const requireNativeModule = (name: string) => {
    // The library asks it as it loads whether to tell its own service of the phone.
    const module = Object.assign(new expo.NativeModule(), { getRegistrationInfoAsync: async () => null })
    mockModules.set(name, module)
    return module
  }
  return { ...expo, requireNativeModule, isRunningInExpoGo: () => false }
})

const settled = () => new Promise(setImmediate)

let push: typeof phoneBridge.push
/** What the native side has and was told, in its order. */
let phone: { token: string; done: unknown[]; lastTap: unknown }

/** The native modules of the library do as these, which give their answer first and then raise their event. */
beforeEach(() => {
  phone = { token: 'first', done: [], lastTap: null }
  mockModules.clear()
  jest.isolateModules(() => {
    push = jest.requireActual<typeof phoneBridge>('./index.native').push
  })
  play('ExpoPushTokenManager', {
    getDevicePushTokenAsync: async () => {
      const { token } = phone
      phone.done.push(token)
      setImmediate(() => tellToken(token))
      return token
    },
    unregisterForNotificationsAsync: async () => {
      await settled()
      phone.token = 'second'
    },
  })
  play('ExpoNotificationChannelManager', {
    setNotificationChannelAsync: async (id: string, { name, importance }: { name: string; importance: number }) => {
      phone.done.push({ id, name, importance })
    },
  })
  play('ExpoNotificationsEmitter', { getLastNotificationResponse: () => phone.lastTap })
})

const play = (name: string, methods: object) => Object.assign(mockModules.get(name) ?? {}, methods)
const raise = (name: string, event: string, payload: unknown) =>
  mockModules.get(name)?.emit(event as never, payload as never)
const tellToken = (token: string) => raise('ExpoPushTokenManager', 'onDevicePushToken', { devicePushToken: token })

test('Android can be reached once it has a loud kind of notifications, and calls new what nobody has asked for', async () => {
  const heard = jest.fn()
  push.onToken(heard)
  expect(await push.getToken('Notifications')).toBe('first')
  const kind = { id: 'expo_notifications_fallback_notification_channel', name: 'Notifications', importance: 6 }
  expect(phone.done).toEqual([kind, 'first'])
  await settled()
  expect(heard).not.toHaveBeenCalled()
  tellToken('later')
  await settled()
  expect(heard.mock.calls).toEqual([[{ token: 'later' }]])
})

test('who signs in right after a sign-out gets a token that stays', async () => {
  push.unregister()
  expect(await push.getToken('Notifications')).toBe('second')
})

test('an iPhone tells the token each time it registers', async () => {
  const heard = jest.fn()
  push.onToken(heard)
  await push.register().then(settled)
  await push.register().then(settled)
  expect(heard.mock.calls).toEqual([[{ token: 'first' }], [{ token: 'first' }]])
})

const data = { unit_id: '7', event_type: 'leak_detected' }

test.each([
  ['Android', { trigger: { type: 'push' }, content: { data } }, data],
  [
    'an iPhone',
    { trigger: { type: 'push', payload: { ...data, aps: {} } }, content: { data: null } },
    { ...data, aps: {} },
  ],
])('a message that is tapped on %s brings its data, also when it starts the app', async (_phone, request, expected) => {
  const tap = { notification: { request } }
  const heard = jest.fn()
  push.onNotification(heard)
  expect(await push.getLaunchNotification()).toBeNull()
  raise('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', tap)
  expect(heard).toHaveBeenCalledWith(expected)
  phone.lastTap = tap
  expect(await push.getLaunchNotification()).toEqual(expected)
})
