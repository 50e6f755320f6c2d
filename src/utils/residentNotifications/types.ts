import type { NotificationEventType } from './eventTypes'

/** A message of the platform to the resident. Each is pushed to the phone and kept in a list. */
export interface ResidentNotification {
  id: number
  unit_id: number
  title: string
  body: string
  /** What happened, such as "packages-status-update"; the platform may know more kinds than the app. */
  event_type: string
  /** Null while unread. */
  read_at: string | null
  /** UTC without its "Z". */
  inserted_at: string
  custom_data: NotificationCustomData
}

/** Each kind of notification has some of these. */
export interface NotificationCustomData {
  broadcast_message_id?: string
  package_id?: number
  service_request_id?: string
  device_id?: number
  /** Opens the intercom call. */
  token?: string
  room_name?: string
  reservation_id?: string
  hub_reboot_date?: string
  work_order_id?: number
  device_type?: string
  caused_by?: string | null
}

/** Picks the notifications that match every member given. */
export interface ResidentNotificationFilter {
  unit_id?: readonly number[]
  ids?: readonly number[]
  event_type?: readonly NotificationEventType[]
  is_read?: boolean
  /** For each member of a notification's own data the values that it may have. */
  custom_data?: { readonly [Member in keyof NotificationCustomData]?: readonly NotificationCustomData[Member][] }
  page?: number | string
  limit?: number
}
