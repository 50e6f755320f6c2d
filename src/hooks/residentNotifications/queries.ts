import { useFlatListQuery, type PagedQueryOptions } from '@habitra/hooks'
import { NavigationRouteContext } from '@react-navigation/native'
import {
  useMutation,
  useQuery,
  useQueryClient,
  type UseMutationOptions,
  type UseQueryOptions,
} from '@tanstack/react-query'
import { use, useEffect, useEffectEvent } from 'react'
import {
  hasUnreadResidentNotifications,
  listResidentNotifications,
  markResidentNotificationsRead,
  markResidentNotificationsUnread,
  type ResidentNotification,
  type ResidentNotificationFilter,
} from '../../utils/residentNotifications'
import { useUpdateInfinitePaginatedResponseCallback } from '../cachedLists'
import {
  hasUnreadResidentNotificationsQueryKey,
  isListResidentNotificationsQueryKey,
  listResidentNotificationsQueryKey,
  type NotificationsQueryKey,
} from './queryKeys'

const allLists = {
  predicate: ({ queryKey }: { queryKey: readonly unknown[] }) => isListResidentNotificationsQueryKey(queryKey),
}

/** The notifications of a unit, as many as the filter's limit (500) allows, in one page. */
export const useListResidentNotificationsQuery = (
  filter: ResidentNotificationFilter,
  options?: PagedQueryOptions<ResidentNotification, NotificationsQueryKey>,
) =>
  useFlatListQuery(
    listResidentNotificationsQueryKey(filter),
    // Without the `signal`: a list that is left before it has come is there at the next look.
    async ({ queryKey: [, selection] }) => {
      if (!selection.unit_id) throw new Error('Cannot fetch without `unit_id` param')
      const { records } = await listResidentNotifications({ ...selection, page: 1 })
      return { records, total_records: records.length, total_pages: 1 }
    },
    options,
  )

/** Whether any unread notification matches. */
export const useHasUnreadResidentNotificationsQuery = (
  filter: ResidentNotificationFilter,
  options?: Omit<UseQueryOptions<boolean, Error, boolean, NotificationsQueryKey>, 'queryKey' | 'queryFn'>,
) =>
  useQuery({
    ...options,
    queryKey: hasUnreadResidentNotificationsQueryKey(filter),
    queryFn: async ({ queryKey, signal, client }) => {
      const [, selection] = queryKey
      const hasUnread = await hasUnreadResidentNotifications(selection, signal)
      // The lists from before lack the news, and would contradict the dot.
      if (hasUnread && client.getQueryData(queryKey) === false) void client.invalidateQueries(allLists)
      return hasUnread
    },
  })

/** Repeats all of these checks. */
export function useInvalidateUnreadResidentNotificationsQueries() {
  const client = useQueryClient()
  return () => client.invalidateQueries({ queryKey: hasUnreadResidentNotificationsQueryKey({}) })
}

interface Marking {
  includes: (notification: ResidentNotification) => boolean
  /** Null: unread again. */
  readAt: string | null
}

/** Lists of unread notifications lose those that have been read. */
function useMarkInLists() {
  return useUpdateInfinitePaginatedResponseCallback(
    allLists,
    (notification: ResidentNotification, _index, { includes, readAt }: Marking, queryKey) => {
      if (!includes(notification)) return notification
      if (readAt && (queryKey as NotificationsQueryKey)[1].is_read === false) return undefined
      return Boolean(notification.read_at) === Boolean(readAt) ? notification : { ...notification, read_at: readAt }
    },
  )
}

const now = () => new Date().toISOString()

type MarkReply = Awaited<ReturnType<typeof markResidentNotificationsRead>>
type MarkVariables = ResidentNotificationFilter & { action?: 'read' | 'unread' }

/** Marks all that match as read, or as unread. */
export function useUpdateResidentNotificationsMutation(options?: UseMutationOptions<MarkReply, Error, MarkVariables>) {
  const client = useQueryClient()
  const markInLists = useMarkInLists()
  const invalidateUnread = useInvalidateUnreadResidentNotificationsQueries()
  return useMutation({
    ...options,
    mutationFn: ({ action = 'read', ...filter }) =>
      action === 'read' ? markResidentNotificationsRead(filter) : markResidentNotificationsUnread(filter),
    onSuccess: (...results) => {
      const [{ ids }, { action }] = results
      const marked = new Set(ids.map(Number))
      markInLists({ includes: ({ id }) => marked.has(id), readAt: action === 'unread' ? null : now() })
      if (ids.length > 0) {
        void invalidateUnread()
        // What is being read may have been put together before, and would bring the old state back.
        void client.invalidateQueries({ ...allLists, fetchStatus: 'fetching' })
      }
      return options?.onSuccess?.(...results)
    },
  })
}

interface Sight {
  enabled?: boolean
  /** Changes with what the resident sees: news that comes while the screen is open has been seen, too. */
  shown?: string
}

/**
 * Marks what matches as read each time `enabled` turns true: the resident has opened what it is about. So they have by
 * another notification that leads to the screen while it is open: that gives it new parameters.
 */
export function useMarkResidentNotificationsRead(
  filter: ResidentNotificationFilter,
  { enabled = true, shown, ...options }: UseMutationOptions<MarkReply, Error, MarkVariables> & Sight = {},
) {
  const { mutate } = useUpdateResidentNotificationsMutation(options)
  const markRead = useEffectEvent(() => mutate({ ...filter, is_read: false }))
  const params = use(NavigationRouteContext)?.params
  useEffect(() => {
    if (enabled) markRead()
  }, [enabled, shown, params])
}

export function useMarkAllResidentNotificationsReadMutation(
  unitId: number | undefined,
  options?: UseMutationOptions<MarkReply, Error, void>,
) {
  const client = useQueryClient()
  const markInLists = useMarkInLists()
  const invalidateUnread = useInvalidateUnreadResidentNotificationsQueries()
  return useMutation({
    ...options,
    mutationFn: async () => {
      if (!unitId) throw new Error('Param unitId is required')
      return markResidentNotificationsRead({ unit_id: [unitId] })
    },
    onSuccess: (...results) => {
      if (unitId)
        client.setQueriesData({ queryKey: hasUnreadResidentNotificationsQueryKey({ unit_id: [unitId] }) }, false)
      markInLists({ includes: ({ unit_id }) => unit_id === unitId, readAt: now() })
      void invalidateUnread()
      void client.invalidateQueries(allLists)
      return options?.onSuccess?.(...results)
    },
  })
}
