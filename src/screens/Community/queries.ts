import { useFlatListQuery, type PagedQueryOptions } from '@habitra/hooks'
import { useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { updateLists } from '../../hooks/cachedLists'
import { BROADCAST_EVENT_TYPES } from '../../hooks/notifications'
import { useMarkResidentNotificationsRead, useUnreadItems } from '../../hooks/residentNotifications'
import { shouldRetryRecord } from '../../utils/queryClient'
import {
  getBroadcastMessage,
  listBroadcastMessages,
  type BroadcastMessageRecord,
  type OneBroadcastMessage,
} from './api'

interface ListedBroadcastMessages {
  unitId: number | undefined
}

// A key with fewer members, down to none, matches all that have those it names.
export const listBroadcastMessagesQueryKey = (list: Partial<ListedBroadcastMessages>) =>
  ['broadcast-messages', list] as const
export const getBroadcastMessageQueryKey = (message: Partial<OneBroadcastMessage>) =>
  ['broadcast-message', message] as const

/** The messages to the unit, and which of them the resident hasn't opened. */
export function useListBroadcastMessagesQuery(
  { unitId }: ListedBroadcastMessages,
  options?: PagedQueryOptions<BroadcastMessageRecord>,
) {
  const enabled = options?.enabled !== false && Boolean(unitId)
  const messages = useFlatListQuery(
    listBroadcastMessagesQueryKey({ unitId }),
    async ({ pageParam = 1 }) => {
      if (!unitId) throw new Error('Cannot fetch without `unitId` param')
      return listBroadcastMessages({ unitId, page: pageParam, limit: 100 })
    },
    { ...options, enabled },
  )
  const { isUnread, onRefresh: refreshUnread } = useUnreadItems({
    filter: { unit_id: unitId ? [unitId] : undefined, event_type: BROADCAST_EVENT_TYPES },
    idMember: 'broadcast_message_id',
    enabled,
  })
  const onRefresh = async () => {
    if (enabled) await Promise.all([messages.onRefresh(), refreshUnread()])
  }
  return { ...messages, onRefresh, isUnread }
}

const hasIds = ({ unitId, broadcastMessageId }: OneBroadcastMessage) => Boolean(unitId && broadcastMessageId)

export const useGetBroadcastMessageQuery = (
  message: OneBroadcastMessage,
  options?: Omit<UseQueryOptions<BroadcastMessageRecord>, 'queryKey' | 'queryFn'>,
) =>
  useQuery({
    retry: shouldRetryRecord,
    ...options,
    queryKey: getBroadcastMessageQueryKey(message),
    queryFn: async ({ client }) => {
      if (!hasIds(message)) throw new Error('Cannot fetch without `unitId` and `broadcastMessageId` params')
      const record = await getBroadcastMessage(message)
      const isListed = ({ message_id }: BroadcastMessageRecord) => message_id === record.message_id
      updateLists(client, listBroadcastMessagesQueryKey({ unitId: message.unitId }), isListed, record)
      return record
    },
    enabled: options?.enabled !== false && hasIds(message),
  })

export const useMarkBroadcastMessageRead = (
  unitId: number | undefined,
  messageId: string | undefined,
  { enabled = true }: { enabled?: boolean } = {},
) =>
  useMarkResidentNotificationsRead(
    {
      unit_id: unitId ? [unitId] : undefined,
      event_type: BROADCAST_EVENT_TYPES,
      custom_data: { broadcast_message_id: messageId ? [messageId] : undefined },
    },
    { enabled: enabled && hasIds({ unitId, broadcastMessageId: messageId }) },
  )
