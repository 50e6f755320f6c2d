import { common } from '../../../utils/strings'
import type { CommunicationPreferences } from '../communicationPreferences'
import { localeStrings, type english } from './strings'

type Push = CommunicationPreferences['push']

/** What the resident reads for each kind of notification, by the platform's title for it. */
type Texts = Partial<Record<string, keyof typeof english>>

interface Entry {
  key: string
  label: string
  enabled: boolean
}

/** The switches for these kinds, in the platform's order. */
export const getNotificationsEntries = (push: Push, texts: Texts): Entry[] =>
  Object.entries(push).flatMap(([key, { title, enabled }]) => {
    const text = Object.hasOwn(texts, title) && texts[title]
    return text ? [{ key, enabled, label: localeStrings[text] }] : []
  })

/** What the unit has that can send notifications. */
export interface Senders {
  hasCameras: boolean
  hasServiceRequests: boolean
  hasBroadcasts: boolean
  hasPackages: boolean
  hasAmenities: boolean
}

/** Each with its heading, in the order of the screen. */
export function getNotificationSections(push: Push, senders: Senders) {
  const { access, amenities, broadcast_messages, packages, service_requests } = common.localeStrings
  const { alerts, ring_activity, temperature_controls } = localeStrings
  const hasTemperature = 'push_safety_control_settings' in push || 'push_humidity_control_settings' in push
  const section = (heading: string, isShown: boolean, texts: Texts, showsEmpty = false) => {
    const entries = getNotificationsEntries(push, texts)
    return isShown && (showsEmpty || entries.length > 0) ? [{ heading, entries }] : []
  }
  return [
    ...section(
      alerts,
      true,
      { Alerts: 'alerts', 'Security Alerts': 'security_alerts', 'Stuck Codes': 'hub_reboot' },
      true,
    ),
    ...section(access, true, { 'Guest Codes': 'guest_code_home_access', Maintenance: 'maintenance_home_access' }, true),
    ...section(
      ring_activity,
      senders.hasCameras,
      {
        'Ring Alert': 'doorbell_activity',
        'Ring Motion Alert': 'ring_motion_alert',
        'Ring Low Battery Alert': 'ring_low_battery_alert',
      },
      true,
    ),
    ...section(service_requests, senders.hasServiceRequests, {
      'Service Request Created': 'service_request_created',
      'Service Request Closed': 'service_request_closed',
      'Service Request Comment Created': 'service_request_comment',
      'Service Request Reopened': 'service_request_reopened',
    }),
    ...section(broadcast_messages, senders.hasBroadcasts, { 'Community Broadcast Received': 'new_message' }),
    ...section(packages, senders.hasPackages, {
      'Package Received': 'new_package',
      'Package Comment Received': 'new_comment',
    }),
    ...section(amenities, senders.hasAmenities, {
      'Upcoming Amenity Reservation': 'upcoming_amenity_reservation',
      'Amenity Reservation Canceled': 'amenity_reservation_canceled',
    }),
    ...section(temperature_controls, hasTemperature, {
      'Safety Control Settings': 'safety_control_settings',
      'Humidity Control Settings': 'humidity_control_settings',
    }),
  ]
}
