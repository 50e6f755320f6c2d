export {
  listResidentNotifications,
  markResidentNotificationsRead,
  markResidentNotificationsUnread,
  prepareListQueryParams,
} from './api'
export { BROADCAST_EVENT_TYPES, SERVICE_REQUEST_EVENT_TYPES, type NotificationEventType } from './eventTypes'
export type { NotificationCustomData, ResidentNotification, ResidentNotificationFilter } from './types'
