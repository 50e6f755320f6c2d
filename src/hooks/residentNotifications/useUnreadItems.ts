import type { NotificationCustomData, ResidentNotificationFilter } from '../../utils/residentNotifications'
import { useListResidentNotificationsQuery } from './queries'

interface UnreadItemsOptions {
  filter: ResidentNotificationFilter
  /** The field of a notification's data that holds the item's id. */
  idMember: keyof NotificationCustomData
  enabled: boolean
}

/** Tells which items of a list are unread: those that an unread notification names. */
export function useUnreadItems({ filter, idMember, enabled }: UnreadItemsOptions) {
  const { data: notifications, onRefresh } = useListResidentNotificationsQuery(
    { ...filter, is_read: false },
    { enabled },
  )
  const unread = new Set(notifications.flatMap(({ custom_data }) => custom_data[idMember] ?? []).map(String))
  return { isUnread: (id: string) => unread.has(String(id)), onRefresh }
}
