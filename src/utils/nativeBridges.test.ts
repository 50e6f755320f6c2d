import { getDefaultStore } from 'jotai'
import { Platform } from 'react-native'
import { AuthAtom } from '../app/store/atoms/authentication'
import { push } from '../bridges/push/fake'
import { shortcuts } from '../bridges/shortcuts/fake'
import { wallet } from '../bridges/wallet/fake'
import { watch } from '../bridges/watch/fake'
import { FirebaseMessagingBridge, PushNotificationsBridge } from './push'
import { keepLaunchShortcut, ShortcutServiceBridge } from './shortcuts'
import { WalletPassBridge } from './wallet'
import { WatchBridge } from './watch'

afterEach(() => jest.restoreAllMocks())

test('a notification reaches the first listener, until that is removed', () => {
  const [first, second] = [jest.fn(), jest.fn()]
  const notify = () => push.notifications.raise({ unit_id: '7' })
  PushNotificationsBridge.registerNotificationListener(second) // This is no iPhone.
  FirebaseMessagingBridge.registerListener({ onNotification: first })
  FirebaseMessagingBridge.registerListener({ onNotification: second })
  notify()
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 0])

  FirebaseMessagingBridge.removeNotificationListener()
  FirebaseMessagingBridge.registerListener({ onNotification: second })
  notify()
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

test('the latest listener for passes and scene shortcuts is the only one', () => {
  const [first, second] = [jest.fn(), jest.fn()]
  for (const listener of [first, second]) {
    WalletPassBridge.registerListeners(listener, jest.fn(), jest.fn())
    ShortcutServiceBridge.subscribeToSceneShortcuts(listener)
  }
  wallet.added.raise({ url: 'shoebox://pass' })
  shortcuts.invocations.raise({ unitId: 7, sceneId: 3 })
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 2])
})

test('the shortcut that started the app is not played for who signs in hours later', async () => {
  shortcuts.state.launchedBy = { unitId: 7, sceneId: 3 }
  await keepLaunchShortcut()
  const store = getDefaultStore()
  store.set(AuthAtom, 'UNAUTHENTICATED')
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000)
  store.set(AuthAtom, 'AUTHENTICATED')
  expect(await ShortcutServiceBridge.getSceneShortcutData()).toBeUndefined()
})

test('only an iPhone has a watch, and it needs a unit', () => {
  const unit = { unitId: 7, deviceIds: [3] }
  WatchBridge.setUnit(unit)
  jest.replaceProperty(Platform, 'OS', 'ios')
  WatchBridge.setUnit({ ...unit, unitId: undefined })
  expect(watch.state.unit).toBeUndefined()
  WatchBridge.setUnit(unit)
  expect(watch.state.unit).toEqual(unit)
})
