import { getPhoneSystem } from '@habitra/utils'
import { permissions } from '../../bridges/permissions'
import { supportChat } from '../../bridges/supportChat'
import { isNetworkError } from '../http'
import { notificationTokenApi } from './api'
import { FirebaseMessagingBridge, PushNotificationsBridge } from './bridges'

/** Tells the platform, and on Android the support chat, where to send notifications; also each time that changes. */
export const registerPushNotificationToken = () =>
  attempt(getPhoneSystem() === 'ios' ? registerIPhone : registerAndroid)

async function registerAndroid() {
  // Whoever refuses may still allow them later, in the phone's settings.
  await permissions.requestNotifications()
  await tellServices(await FirebaseMessagingBridge.getToken())
  FirebaseMessagingBridge.registerListener({
    onNewToken: ({ token }) => void attempt(() => tellServices(token)),
  })
}

async function tellServices(token: string) {
  await notificationTokenApi.postNotificationToken(token)
  await supportChat.setPushToken(token)
}

/** Of this start of the tabs. An iPhone names its token again once its owner has allowed notifications. */
let postedByIPhone: string | undefined

async function registerIPhone() {
  postedByIPhone = undefined
  PushNotificationsBridge.registerTokenListener(({ token }) => {
    if (token === postedByIPhone) return
    postedByIPhone = token
    void attempt(() => notificationTokenApi.postNotificationToken(token))
  })
  await PushNotificationsBridge.registerForPushNotifications()
  // Nobody is asked in a build that has no push messages.
  await permissions.requestNotifications()
}

async function attempt(step: () => unknown) {
  try {
    await step()
  } catch (error) {
    // Without a network the next mount of the tabs tries again.
    if (isNetworkError(error)) return
    console.warn(`Error registering notification token: ${error}`)
  }
}
