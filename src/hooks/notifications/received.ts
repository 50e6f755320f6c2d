import { getPhoneSystem } from '@habitra/utils'
import { getDefaultStore, useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { TimedOutAtom } from '../../app/store/atoms/authentication'
import { notificationAtom, type NotificationPayload } from '../../app/store/atoms/notification'
import { onAuthStateFinalized } from '../../utils/authentication'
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

let dropped: { notification: NotificationPayload; at: number } | undefined

/** Drops the pending notification; `reason` only goes to the console. */
export function clearReceivedNotification(reason: string) {
  const notification = store.get(notificationAtom)
  if (!notification) return
  console.log('[notifications] cleared:', reason)
  dropped = { notification, at: Date.now() }
  store.set(notificationAtom, null)
}

/** Milliseconds in which the platform tells somebody who comes back to the app that the session has ended. */
const RETURN = 20_000

/** Whoever comes back by a notification and is signed out for having been away finds it after signing in again. */
function keepThroughTimeOut() {
  if (!store.get(TimedOutAtom)) return
  const justDropped = dropped && Date.now() - dropped.at < RETURN ? dropped.notification : undefined
  // Sooner, the screens that are about to go would take it.
  onAuthStateFinalized(() => {
    const notification = store.get(notificationAtom) ?? justDropped
    // As a new one: each switches the unit only once, which the sign-out has undone.
    if (notification) store.set(notificationAtom, { ...notification })
  })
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
  const stopKeeping = store.sub(TimedOutAtom, keepThroughTimeOut)
  const isApple = getPhoneSystem() === 'ios'
  if (isApple) PushNotificationsBridge.registerNotificationListener(receive)
  else FirebaseMessagingBridge.registerListener({ onNotification: receive })
  return () => {
    stopKeeping()
    const { removeNotificationListener } = isApple ? PushNotificationsBridge : FirebaseMessagingBridge
    removeNotificationListener()
  }
}
