import type { QueryKey } from '@tanstack/react-query'
import type { ResidentNotificationFilter } from '../../utils/residentNotifications'

const LIST = 'resident-notifications'
const HAS_UNREAD = 'has-unread-resident-notifications'
const DEFAULT_LIMIT = 500

export type NotificationsQueryKey = readonly [name: string, filter: ResidentNotificationFilter]

/** The same selection has one key, in whatever order it names its values. */
const stableSortParams = (filter: ResidentNotificationFilter): ResidentNotificationFilter =>
  Object.fromEntries(
    Object.entries(filter).map(([name, value]) => [name, Array.isArray(value) ? [...value].sort() : value]),
  )

export const listResidentNotificationsQueryKey = (filter: ResidentNotificationFilter): NotificationsQueryKey => [
  LIST,
  { ...stableSortParams(filter), limit: filter.limit ?? DEFAULT_LIMIT },
]

/** Without a filter it matches the checks of every selection. */
export const hasUnreadResidentNotificationsQueryKey = (filter: ResidentNotificationFilter): NotificationsQueryKey => [
  HAS_UNREAD,
  stableSortParams(filter),
]

export const isListResidentNotificationsQueryKey = (key: QueryKey): key is NotificationsQueryKey =>
  Array.isArray(key) && key[0] === LIST
