export {
  hasUnreadResidentNotifications,
  listResidentNotifications,
  markResidentNotificationsRead,
  markResidentNotificationsUnread,
  prepareListQueryParams,
} from './api'
export type { NotificationEventType } from './eventTypes'
export type { NotificationCustomData, ResidentNotification, ResidentNotificationFilter } from './types'
