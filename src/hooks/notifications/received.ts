import { getPhoneSystem } from '@habitra/utils'
import { getDefaultStore, useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { notificationAtom, type NotificationPayload } from '../../app/store/atoms/notification'
import { keepThroughTimeOut } from '../../utils/authentication'
import { FirebaseMessagingBridge, PushNotificationsBridge } from '../../utils/push'
import { readNotification } from './formatData'

const store = getDefaultStore()

let launchRead: Promise<NotificationPayload | null> | undefined

/** The notification that started the app, or what has arrived since; read once in a run. */
const getLaunchedNotification = () => (launchRead ??= readLaunchNotification())

async function readLaunchNotification() {
  const bridge = getPhoneSystem() === 'ios' ? PushNotificationsBridge : FirebaseMessagingBridge
  const launched = readNotification(await bridge.getNotificationData().catch(() => null))
  if (store.get(notificationAtom) === undefined) store.set(notificationAtom, launched)
  return store.get(notificationAtom) ?? null
}

/** The pending notification, if any. */
export async function getReceivedNotification() {
  const received = store.get(notificationAtom)
  return received === undefined ? getLaunchedNotification() : received
}

/** The same for views: undefined until it is known whether a notification has started the app. */
export function useReceivedNotification() {
  useEffect(() => void getLaunchedNotification(), [])
  return useAtomValue(notificationAtom)
}

const timeOut = keepThroughTimeOut<NotificationPayload>((justTaken) => {
  const notification = store.get(notificationAtom) ?? justTaken
  // As a new one: each switches the unit only once, which the sign-out has undone.
  if (notification) store.set(notificationAtom, { ...notification })
})

/** Drops the pending notification; `reason` only goes to the console. */
export function clearReceivedNotification(reason: string) {
  const notification = store.get(notificationAtom)
  if (!notification) return
  console.log('[notifications] cleared:', reason)
  timeOut.noteTaken(notification)
  store.set(notificationAtom, null)
}

/** Calls back with the notification that is pending, if any, and with each that arrives. Returns what ends this. */
export function registerNotificationListener(handler: (notification: NotificationPayload) => void) {
  const tell = () => {
    const notification = store.get(notificationAtom)
    if (notification) handler(notification)
  }
  tell()
  return store.sub(notificationAtom, tell)
}

/**
 * Keeps what the resident opens while the app runs, also while they sign in: it waits for the tabs of its unit. Returns
 * what ends this.
 */
export function followNotifications() {
  const receive = (raw: unknown) => {
    const notification = readNotification(raw)
    if (notification) store.set(notificationAtom, notification)
  }
  const stopKeeping = timeOut.follow()
  const isApple = getPhoneSystem() === 'ios'
  if (isApple) PushNotificationsBridge.registerNotificationListener(receive)
  else FirebaseMessagingBridge.registerListener({ onNotification: receive })
  return () => {
    stopKeeping()
    const { removeNotificationListener } = isApple ? PushNotificationsBridge : FirebaseMessagingBridge
    removeNotificationListener()
  }
}
