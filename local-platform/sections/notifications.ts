/*
 * Keeps the residents' notifications in `world.notifications` and serves them, together with a
 * unit's broadcast messages. Entries come in through `addNotification`, or through
 * `notifyResidents` for a whole unit. The resident-notification routes turn a query or a body into
 * the same `Selection`, which `select` applies to the signed-in resident's own entries before they
 * are paged or handed to `mark`. Query values are matched as text and body values by their JSON
 * type, so each side parses `custom_data` its own way, yet both yield predicates that `select`
 * calls alike.
 */
import type { NotificationEventType } from '../../src/utils/residentNotifications/eventTypes'
import {
  anyRecord,
  anything,
  flag,
  int,
  intText,
  isRecord,
  joined,
  list,
  object,
  oneOf,
  optional,
  text,
  type Check,
} from '../check'
import { paged, pagesOf } from '../paging'
import { found, inUnit, signedIn } from '../router'
import type { World } from '../world'
import type { Resident } from './users'

export type LocalizedNames = { en: string; es?: string }

/** The kinds of notifications that the app knows, with the members that their `custom_data` must have. */
export const eventTypes = {
  'broadcast-message-create': ['broadcast_message_id'],
  'packages-note-create': ['package_id'],
  'packages-status-update': ['package_id'],
  'service-request-create': ['service_request_id'],
  'service-request-reopen': ['service_request_id'],
  'service-request-note-create': ['service_request_id'],
  'service-request-complete': ['service_request_id'],
  ring_ding: ['device_id'],
  ring_motion: ['device_id'],
  ring_battery: ['device_id'],
  intercom_call: ['token', 'room_name'],
  amenity_reservation_upcoming: ['reservation_id'],
  amenity_reservation_canceled: [],
  resolve_stuck_codes: ['hub_reboot_date'],
  leak_detected: ['device_id', 'work_order_id'],
  away_mode_disabled: ['device_type', 'caused_by'],
} satisfies Record<NotificationEventType, string[]>
export type EventType = keyof typeof eventTypes

export type ResidentNotification = {
  id: number
  unit_id: number
  title: string
  body: string
  event_type: EventType
  /**
   * Null = unread. Otherwise a full ISO time that keeps its "Z", unlike `inserted_at`.
   */
  read_at: string | null
  /** UTC without its "Z". */
  inserted_at: string
  custom_data: Record<string, unknown>
  /** Not sent. */
  resident_id: number
}

export type BroadcastMessageRecord = {
  message_id: string
  subject: LocalizedNames
  /** Markdown. */
  body: LocalizedNames
  sent_by: { display_name: string; title: string }
  sent_at: string
  attachments?: { id: string; name: string; size?: number; content_type?: string; url: string; type: string }[]
}

/**
 * Cuts the milliseconds and the "Z": "2025-03-04T10:20:30.123Z" becomes "2025-03-04T10:20:30".
 */
export const withoutZone = (date: Date) => date.toISOString().slice(0, 19)

export type NewNotification = {
  unit_id: number
  event_type: EventType
  custom_data?: Record<string, unknown>
  title?: string
  body?: string
  resident_id: number
  read?: boolean
}

export function addNotification(
  world: World,
  { title, body = '', read = false, custom_data = {}, ...rest }: NewNotification,
) {
  // Checks that the names are present, not their values: a `ring_ding` without `device_id` throws
  // before anything is stored, while `device_id: null` passes.
  const missing = eventTypes[rest.event_type].find((name) => !(name in custom_data))
  if (missing) throw new Error(`${rest.event_type} needs "${missing}" in custom_data`)
  const now = new Date()
  const notification = {
    ...rest,
    id: world.newId(),
    title: title ?? rest.event_type,
    body,
    custom_data,
    inserted_at: withoutZone(now),
    read_at: read ? now.toISOString() : null,
  }
  // Put at the front, so the list runs from newest to oldest and the first page shows the latest
  // entries.
  world.notifications.unshift(notification)
  return notification
}

/** Each resident of the unit hears of it. */
export function notifyResidents(
  world: World,
  { id: unit_id }: { id: number },
  notification: Omit<NewNotification, 'unit_id' | 'resident_id'>,
) {
  for (const { id, unit_ids } of world.residents) {
    // Each resident gets a record with its own id and read state, so one reading it leaves it
    // unread for the others. A `custom_data` that the caller passes is the same object in all of
    // these records, so don't alter it in place.
    if (unit_ids.includes(unit_id)) addNotification(world, { ...notification, unit_id, resident_id: id })
  }
}

type Selection = {
  unit_id?: number[]
  ids?: number[]
  event_type?: string[]
  is_read?: boolean
  /** Tells by the member's value whether it is among those asked for. */
  custom_data?: Record<string, (value: unknown) => boolean>
}

const eventType = oneOf(...(Object.keys(eventTypes) as EventType[]))

const selectionQuery = object({
  ...pagesOf(1, 100, 500),
  unit_id: optional(joined(intText())),
  ids: optional(joined(intText())),
  event_type: optional(joined(eventType)),
  is_read: optional(oneOf('true', 'false')),
})

/** Members of `custom_data` stand in the query by names such as "custom_data.package_id". */
const query: Check<Selection & { page?: number; limit?: number }> = (value, at) => {
  const entries = Object.entries(isRecord(value) ? value : {})
  const isCustom = ([name]: [string, unknown]) => name.startsWith('custom_data.')

  // `selectionQuery` lists no names with the "custom_data." prefix, so these are split off here
  // and parsed below.
  const plain = Object.fromEntries(entries.filter((entry) => !isCustom(entry)))
  const { is_read, ...selection } = selectionQuery(plain, at)
  const custom_data = Object.fromEntries(
    entries.filter(isCustom).map(([name, each]) => {
      const texts = joined(text())(each, `${at}.${name}`)
      // Held values are compared as text, because a query can't tell 12 from "12": with "12" asked
      // for, a held 12 matches through `String(12)`.
      return [name.slice('custom_data.'.length), (held: unknown) => texts.includes(String(held))]
    }),
  )
  // "false" is a non-empty string and so still yields `is_read: false`; only an absent `is_read`
  // leaves the member out, which `select` takes as "both".
  return { ...selection, ...(is_read && { is_read: is_read === 'true' }), custom_data }
}

/** In a body a number is no text. */
const customDataLists: Check<Selection['custom_data']> = (value, at) =>
  Object.fromEntries(
    Object.entries(anyRecord(value, at)).map(([name, each]) => {
      const values = list(anything)(each, `${at}.${name}`)
      // `includes` compares without conversion, so [12] finds a held 12 but not a held "12".
      return [name, (held: unknown) => values.includes(held)]
    }),
  )

const body = object({
  unit_id: optional(list(int())),
  ids: optional(list(int())),
  event_type: optional(list(eventType)),
  is_read: optional(flag),
  custom_data: optional(customDataLists),
})

/**
 * A criterion that is absent lets everything through, while an empty list lets nothing through:
 * `includes` gives false, and `??` replaces only undefined. All criteria must hold together, and
 * the resident's id is compared first, so ids of another resident's notifications select nothing.
 */
const select = (world: World, resident: Resident, { unit_id, ids, event_type, is_read, custom_data = {} }: Selection) =>
  world.notifications.filter(
    (each) =>
      each.resident_id === resident.id &&
      (unit_id?.includes(each.unit_id) ?? true) &&
      (ids?.includes(each.id) ?? true) &&
      (event_type?.includes(each.event_type) ?? true) &&
      (is_read === undefined || is_read === (each.read_at !== null)) &&
      Object.entries(custom_data).every(([name, isAskedFor]) => isAskedFor(each.custom_data[name])),
  )

/** Gives the ids of those that this changed. */
function mark(notifications: ResidentNotification[], read: boolean) {
  // Entries already in the wanted state are left out, so marking twice keeps the first `read_at`
  // and the second reply has no ids.
  const changed = notifications.filter(({ read_at }) => (read_at !== null) !== read)
  for (const notification of changed) notification.read_at = read ? new Date().toISOString() : null
  return { ids: changed.map(({ id }) => id) }
}

export const notificationRoutes = [
  signedIn('GET /v1/resident-notifications', { query }, ({ world, resident, query }) => {
    // Takes out `resident_id`, which is internal, by copying the rest; the stored records keep it
    // for `select`.
    const records = select(world, resident, query).map(({ resident_id: _, ...notification }) => notification)
    return paged(records, query)
  }),

  signedIn('PUT /v1/resident-notifications/mark-read', { body }, ({ world, resident, body }) =>
    mark(select(world, resident, body), true),
  ),

  signedIn('PUT /v1/resident-notifications/mark-unread', { body }, ({ world, resident, body }) =>
    mark(select(world, resident, body), false),
  ),

  inUnit('GET /v2/units/:unitId/broadcast-messages', { query: object(pagesOf(100)) }, ({ unit, query }) =>
    paged(unit.broadcasts, query),
  ),

  inUnit('GET /v2/units/:unitId/broadcast-messages/:messageId', ({ unit, params }) =>
    found(
      unit.broadcasts.find(({ message_id }) => message_id === params.messageId),
      'broadcast message',
    ),
  ),
]
