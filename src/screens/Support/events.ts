import { analyticsEvent, type AnalyticsEvent } from '../../utils/analytics'

const SUPPORT_ENTRY = 'Contact Us - Support menu'

export const lockedOutEvent = analyticsEvent(
  'lockout_clicked',
  'Resident tapped on lockout from the Support menu',
  'Lockout - Support menu',
)

export const troubleshootingEvent = analyticsEvent(
  'dashboard_troubleshooting',
  'User clicked Start Troubleshooting Button on Support',
  'Support - dashboard_troubleshooting',
)

export const chatFromHomeEvent = analyticsEvent(
  'chat_us_clicked',
  'Resident tapped on Chat with us from the Support menu',
  'Chat with Us - Support menu',
)

export const contactUsEvent = analyticsEvent(
  'contact_us_clicked',
  'Resident tapped on contact habitra support from the Support menu',
  SUPPORT_ENTRY,
)

export const nudgedTroubleshootingEvent = analyticsEvent(
  'nudged_troubleshooting',
  'User clicked start troubleshooting button on Support',
  SUPPORT_ENTRY,
)

export const failedNudgeEvent = analyticsEvent(
  'failed_nudge_contact_us',
  'User clicked Contact Habitra support support',
  SUPPORT_ENTRY,
)

const contact = (way: 'Chat with' | 'Email' | 'Call') =>
  analyticsEvent(
    `${way.split(' ')[0]?.toLowerCase()}_us_clicked`,
    `Resident tapped on ${way} us from the Contact us menu`,
    `${way} Us - Contact us page`,
  )

export const chatEvent = contact('Chat with')
export const emailEvent = contact('Email')
export const callEvent = contact('Call')

export const feedbackRatingEvent = (starRating: number): AnalyticsEvent => ({
  name: 'feedback_rating',
  description: `rating set to ${starRating}`,
  uiElement: 'Feedback Submit',
})
