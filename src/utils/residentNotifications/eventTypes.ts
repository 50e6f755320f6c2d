/** What the app knows to have happened. */
export type NotificationEventType =
  | 'broadcast-message-create'
  | 'packages-status-update'
  | 'packages-note-create'
  | 'service-request-create'
  | 'service-request-reopen'
  | 'service-request-note-create'
  | 'service-request-complete'
  | 'ring_ding'
  | 'ring_motion'
  | 'ring_battery'
  | 'intercom_call'
  | 'amenity_reservation_upcoming'
  | 'amenity_reservation_canceled'
  | 'resolve_stuck_codes'
  | 'leak_detected'
  | 'away_mode_disabled'

export const SERVICE_REQUEST_EVENT_TYPES: NotificationEventType[] = [
  'service-request-complete',
  'service-request-create',
  'service-request-note-create',
  'service-request-reopen',
]

export const BROADCAST_EVENT_TYPES: NotificationEventType[] = ['broadcast-message-create']
