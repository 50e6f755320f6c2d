import type { AnalyticsEvent } from '../../utils/analytics'

export const openedFromInbox: AnalyticsEvent = {
  name: 'view_notification',
  description: 'Resident tapped on a Notification from the Notifications Inbox',
  uiElement: 'Notifications Inbox - notification tapped',
}
export const inboxOpenedFromPush: AnalyticsEvent = {
  name: 'view_notification',
  description: 'Resident navigated to Notifications Inbox from push notification',
  uiElement: 'Push Notification - Notifications Inbox',
}
