export {
  listResidentNotifications,
  markResidentNotificationsRead,
  markResidentNotificationsUnread,
  prepareListQueryParams,
} from './api'
export type { NotificationCustomData, ResidentNotification, ResidentNotificationFilter } from './types'
