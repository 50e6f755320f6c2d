import { getPhoneSystem } from '@habitra/utils'
import { push } from '../../bridges/push'
import { createNativeSubscription } from '../nativeSubscription'
import { common } from '../strings'

type TokenListener = Parameters<typeof push.onToken>[0]
type NotificationListener = Parameters<typeof push.onNotification>[0]

const token = createNativeSubscription(push.onToken)
const notification = createNativeSubscription(push.onNotification)

const removeListeners = () => {
  token.remove()
  notification.remove()
}

/** Push messages on Android. Each event has one listener until it is removed. */
export const FirebaseMessagingBridge = {
  getToken: () => push.getToken(common.localeStrings.notifications),
  getNotificationData: push.getLaunchNotification,
  registerListener: (listeners: { onNewToken?: TokenListener; onNotification?: NotificationListener }) => {
    if (getPhoneSystem() !== 'android') return
    if (listeners.onNewToken) token.addFirst(listeners.onNewToken)
    if (listeners.onNotification) notification.addFirst(listeners.onNotification)
  },
  removeListener: removeListeners,
  removeNotificationListener: notification.remove,
}

/** Push messages on iPhones. Each event has one listener until it is removed. */
export const PushNotificationsBridge = {
  registerForPushNotifications: push.register,
  getNotificationData: push.getLaunchNotification,
  registerTokenListener: (listener: TokenListener) => {
    if (getPhoneSystem() === 'ios') token.addFirst(listener)
  },
  registerNotificationListener: (listener: NotificationListener) => {
    if (getPhoneSystem() === 'ios') notification.addFirst(listener)
  },
  removeListeners,
  removeNotificationListener: notification.remove,
}
