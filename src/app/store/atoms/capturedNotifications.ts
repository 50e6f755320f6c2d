import { atom } from 'jotai'

export interface CapturedPushNotification {
  userId: unknown
  /** Milliseconds since the epoch. */
  receivedAt: number
  data: Record<string, unknown>
}

/** What the debug menu has recorded in this run, newest first. */
export const notificationsAtom = atom<readonly CapturedPushNotification[]>([])
notificationsAtom.debugLabel = 'notificationsAtom'
