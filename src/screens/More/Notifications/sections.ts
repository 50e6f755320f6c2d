import type { CommunicationPreferences } from '../../../utils/profile'
import { common } from '../../../utils/strings'
import { localeStrings, type english } from './strings'

type Push = CommunicationPreferences['push']

/** What the platform calls each kind of notification, and what the resident reads. */
const labels = {
  Alerts: 'alerts',
  'Security Alerts': 'security_alerts',
  'Stuck Codes': 'hub_reboot',
  'Guest Codes': 'guest_code_home_access',
  Maintenance: 'maintenance_home_access',
  'Ring Alert': 'doorbell_activity',
  'Ring Motion Alert': 'ring_motion_alert',
  'Ring Low Battery Alert': 'ring_low_battery_alert',
  'Service Request Created': 'service_request_created',
  'Service Request Closed': 'service_request_closed',
  'Service Request Comment Created': 'service_request_comment',
  'Service Request Reopened': 'service_request_reopened',
  'Community Broadcast Received': 'new_message',
  'Package Received': 'new_package',
  'Package Comment Received': 'new_comment',
  'Upcoming Amenity Reservation': 'upcoming_amenity_reservation',
  'Amenity Reservation Canceled': 'amenity_reservation_canceled',
  'Safety Control Settings': 'safety_control_settings',
  'Humidity Control Settings': 'humidity_control_settings',
} satisfies Record<string, keyof typeof english>

type Title = keyof typeof labels

const has = <Key extends string>(record: Record<Key, unknown>, key: string): key is Key => Object.hasOwn(record, key)

interface Entry {
  key: string
  label: string
  enabled: boolean
}

/** The switches for these kinds, in the platform's order. */
export const getNotificationsEntries = (push: Push, titles: readonly Title[]): Entry[] =>
  Object.entries(push).flatMap(([key, { title, enabled }]) =>
    has(labels, title) && titles.includes(title) ? { key, enabled, label: localeStrings[labels[title]] } : [],
  )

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
  const section = (heading: string, isShown: boolean, titles: readonly Title[], showsEmpty = false) => {
    const entries = getNotificationsEntries(push, titles)
    return isShown && (showsEmpty || entries.length > 0) ? [{ heading, entries }] : []
  }
  return [
    ...section(alerts, true, ['Alerts', 'Security Alerts', 'Stuck Codes'], true),
    ...section(access, true, ['Guest Codes', 'Maintenance'], true),
    ...section(ring_activity, senders.hasCameras, ['Ring Alert', 'Ring Motion Alert', 'Ring Low Battery Alert'], true),
    ...section(service_requests, senders.hasServiceRequests, [
      'Service Request Created',
      'Service Request Closed',
      'Service Request Comment Created',
      'Service Request Reopened',
    ]),
    ...section(broadcast_messages, senders.hasBroadcasts, ['Community Broadcast Received']),
    ...section(packages, senders.hasPackages, ['Package Received', 'Package Comment Received']),
    ...section(amenities, senders.hasAmenities, ['Upcoming Amenity Reservation', 'Amenity Reservation Canceled']),
    ...section(temperature_controls, hasTemperature, ['Safety Control Settings', 'Humidity Control Settings']),
  ]
}
