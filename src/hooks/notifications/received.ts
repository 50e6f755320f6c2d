import { getDefaultStore, useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { notificationAtom, type NotificationPayload } from '../../app/store/atoms/notification'
import { push } from '../../bridges/push'
import { keepErrand } from '../../utils/errands'
import { readNotification } from './formatData'

/** Milliseconds. Nobody stands at the door for longer. */
const CALL_HOLDS_FOR = 60_000

const store = getDefaultStore()

const errand = keepErrand<NotificationPayload>({
  name: 'notification',
  // As a new one: each switches the unit only once, which a sign-out has undone.
  show: (notification) => store.set(notificationAtom, notification && { ...notification }),
  getPatience: ({ event_type }) => (event_type === 'intercom_call' ? CALL_HOLDS_FOR : undefined),
  getId: ({ resident_notification_id: id }) => (id ? String(id) : undefined),
})

let launchRead: Promise<void> | undefined

/** Looks for the notification that started the app; once in a run. */
const readLaunchNotification = () => (launchRead ??= takeUpLaunchNotification())

async function takeUpLaunchNotification() {
  const launched = await errand.readLaunch(async () => readNotification(await push.getLaunchNotification()))
  if (store.get(notificationAtom) !== undefined) return // One that was opened meanwhile is the later one.
  if (launched) errand.open(launched)
  else store.set(notificationAtom, null)
}

/** The pending notification, if any. */
export async function getReceivedNotification() {
  if (store.get(notificationAtom) === undefined) await readLaunchNotification()
  return store.get(notificationAtom) ?? null
}

/** The same for views: undefined until it is known whether there is one for the resident. */
export function useReceivedNotification() {
  useEffect(() => void readLaunchNotification(), [])
  return useAtomValue(notificationAtom)
}

/** Drops the pending notification; `reason` only goes to the console. */
export function clearReceivedNotification(reason: string) {
  if (!store.get(notificationAtom)) return
  console.log('[notifications] cleared:', reason)
  errand.take()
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
 * Keeps what has started the app, and from now on each notification that is opened, also while nobody is signed in: it
 * waits for the tabs of its unit.
 */
export function followNotifications() {
  // Not by the bridges of the session: a tap that comes while they are taken down would be lost.
  push.onNotification((raw) => {
    const notification = readNotification(raw)
    if (notification) errand.open(notification)
  })
  void readLaunchNotification()
}
