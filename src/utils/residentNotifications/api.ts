import type { PaginatedResponse } from '@habitra/hooks'
import { answerWith, api } from '../http'
import { hasNumericId, readablePage, readableRecord, withTexts } from '../readableRecords'
import { writeSurely } from '../sureWrites'
import type { ResidentNotification, ResidentNotificationFilter } from './types'

const path = '/v1/resident-notifications'

export async function listResidentNotifications(filter: ResidentNotificationFilter) {
  const params = prepareListQueryParams(filter)
  const data = await api.get<PaginatedResponse<ResidentNotification>>(path, { params })
  return readablePage('notifications', data, Number(filter.page ?? 1), hasNumericId, withReadableMembers)
}

/** Whether any unread one matches. One that can't be read is news, too, and must not hide the others. */
export async function hasUnreadResidentNotifications(filter: ResidentNotificationFilter, signal?: AbortSignal) {
  const params = prepareListQueryParams({ ...filter, limit: 1, is_read: false })
  const data = await api.get<PaginatedResponse<ResidentNotification>>(path, { params, signal })
  const { total_records } = readableRecord('notifications', data, ({ total_records }) => Number(total_records) >= 0)
  return total_records > 0
}

/** One that carries nothing leads nowhere, and its text is news all the same. */
const withReadableMembers = (notification: ResidentNotification): ResidentNotification => ({
  ...withTexts(notification, ['title', 'body']),
  id: Number(notification.id),
  unit_id: Number(notification.unit_id),
  custom_data: notification.custom_data ?? {},
})

/** Lists become one text each, and the notification's own data a parameter for each member. */
export function prepareListQueryParams({ page, custom_data = {}, ...filter }: ResidentNotificationFilter) {
  const pageNumber = Number(page)
  const members = [
    ...Object.entries(filter),
    ...Object.entries(custom_data).map(([name, values]) => [`custom_data.${name}`, values] as const),
    ...(Number.isInteger(pageNumber) && pageNumber > 0 ? [['page', pageNumber] as const] : []),
  ]
  return Object.fromEntries(members.flatMap(([name, value]) => (value === undefined ? [] : [[name, String(value)]])))
}

/** The ids of those that the request has marked. */
interface MarkReply {
  ids: number[]
}

const markReply = answerWith<MarkReply>(({ ids }) => Array.isArray(ids))

const mark = (action: 'mark-read' | 'mark-unread', filter: ResidentNotificationFilter): Promise<MarkReply> =>
  writeSurely({
    write: () => api.put(`${path}/${action}`, filter, markReply),
    read: async () => {
      const { records } = await listResidentNotifications({ ...filter, is_read: undefined })
      const areMarked = records.every(({ read_at }) => Boolean(read_at) === (action === 'mark-read'))
      return areMarked ? { ids: records.map(({ id }) => id) } : undefined
    },
  })

export const markResidentNotificationsRead = (filter: ResidentNotificationFilter) => mark('mark-read', filter)
export const markResidentNotificationsUnread = (filter: ResidentNotificationFilter) => mark('mark-unread', filter)
