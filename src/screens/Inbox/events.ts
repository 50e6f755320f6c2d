import { analyticsEvent } from '../../utils/analytics'

export const notificationSettings = analyticsEvent(
  'notification_settings',
  'Resident tapped on Notification Settings in Notifications Inbox',
  'Notifications Inbox - Notification Settings',
)
export const markAllRead = analyticsEvent(
  'mark_all_read',
  'Resident tapped on Mark All as Read in the Notifications Inbox',
  'Notifications Inbox - Mark All as Read',
)
