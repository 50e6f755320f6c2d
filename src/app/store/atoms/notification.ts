import { atom } from 'jotai'

/** A push notification, with the fields of its event beside the common ones. */
export interface NotificationPayload {
  unit_id: number
  /** Not a number when the notification announces no record. */
  resident_notification_id: number
  /** Decides what the notification opens. */
  event_type?: string
  device_id?: number | null
  device_type?: string | null
  caused_by?: string | null
  [field: string]: unknown
}

/** The one notification to act on: undefined until it is known whether one has started the app, null for none. */
export const notificationAtom = atom<NotificationPayload | null | undefined>(undefined)
notificationAtom.debugLabel = 'notificationAtom'
