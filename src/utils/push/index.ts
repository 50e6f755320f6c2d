export { notificationTokenApi } from './api'
export { FirebaseMessagingBridge, PushNotificationsBridge } from './bridges'
