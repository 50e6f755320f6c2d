import type { AnalyticsEvent } from '../../utils/analytics'

/** `location` is the screen whose header was pressed. */
export const viewNotificationsInboxEventData = (location: string): AnalyticsEvent => ({
  name: 'view_notifications_inbox',
  description: `Resident tapped into Notifications Inbox from ${location}`,
  uiElement: `${location} - Notifications Inbox`,
})

export const moreClickedEventData = (location: string): AnalyticsEvent => ({
  name: 'more_clicked',
  description: `Resident tapped on more from the ${location}`,
  uiElement: `More - ${location}`,
})
