export { notificationTokenApi } from './api'
export { FirebaseMessagingBridge, PushNotificationsBridge } from './bridges'
export { registerPushNotificationToken } from './registerPushNotificationToken'
