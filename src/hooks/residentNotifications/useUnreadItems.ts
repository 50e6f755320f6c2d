import { useEffect, useEffectEvent, useRef } from 'react'
import type { NotificationCustomData, ResidentNotificationFilter } from '../../utils/residentNotifications'
import { useInvalidateUnreadResidentNotificationsQueries, useListResidentNotificationsQuery } from './queries'

const REST = 5000

interface UnreadItemsOptions {
  filter: ResidentNotificationFilter
  /** The member of a notification's own data that names the thing it is about. */
  idMember: keyof NotificationCustomData
  enabled: boolean
  /** Reads again what is unread: the news has changed it. At most every five seconds. */
  onNews: (ids: string[]) => void
}

/** What the resident hasn't seen of a list: a thing is unread while an unread notification names it. */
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
