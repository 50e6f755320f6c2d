import { useEffect, useEffectEvent, useRef } from 'react'
import type { NotificationCustomData, ResidentNotificationFilter } from '../../utils/residentNotifications'
import { useInvalidateUnreadResidentNotificationsQueries, useListResidentNotificationsQuery } from './queries'

const REST = 5000

interface UnreadItemsOptions {
  filter: ResidentNotificationFilter
  /** The field of a notification's data that holds the item's id. */
  idMember: keyof NotificationCustomData
  enabled: boolean
  /** Reads the unread items again, as there is news of them. Called at most every five seconds. */
  onNews: (ids: string[]) => void
}

/** Tells which items of a list are unread: those that an unread notification names. */
export function useUnreadItems({ filter, idMember, enabled, onNews }: UnreadItemsOptions) {
  const { data: notifications, onRefresh } = useListResidentNotificationsQuery(
    { ...filter, is_read: false },
    { enabled },
  )
  const unread = new Set(notifications.flatMap(({ custom_data }) => custom_data[idMember] ?? []).map(String))

  const lastNews = useRef(0)
  const invalidateUnread = useInvalidateUnreadResidentNotificationsQueries()
  const tell = useEffectEvent(() => {
    void invalidateUnread()
    if (Date.now() - lastNews.current <= REST) return
    lastNews.current = Date.now()
    onNews([...unread])
  })
  useEffect(() => {
    if (notifications.length > 0) tell()
  }, [notifications])

  return { isUnread: (id: string) => unread.has(String(id)), onRefresh }
}
