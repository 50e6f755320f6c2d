export { useUpdateInfinitePaginatedResponseCallback } from '../cachedLists'
export {
  useHasUnreadResidentNotificationsQuery,
  useInvalidateUnreadResidentNotificationsQueries,
  useListResidentNotificationsQuery,
  useMarkAllResidentNotificationsReadMutation,
  useMarkResidentNotificationsRead,
  useUpdateResidentNotificationsMutation,
} from './queries'
export {
  hasUnreadResidentNotificationsQueryKey,
  isListResidentNotificationsQueryKey,
  listResidentNotificationsQueryKey,
} from './queryKeys'
export { useUnreadItems } from './useUnreadItems'
