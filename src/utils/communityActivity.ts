import type { PaginatedResponse } from '@habitra/hooks'
import { isTime } from './dates'
import { api, apiPath } from './http'
import { readableRecords } from './readableRecords'

/** What has happened in the community, as one sentence, with the id of what it is about. */
export interface CommunityActivityEntry {
  time: string
  type: string
  description: string
  /** The kind of thing: "Service Request", "Broadcast" or "Packages". */
  subject: string
  id: string | number
  service_request_id?: string
  message_id?: string
  package_id?: number
}

export interface CommunityActivityRequest {
  unitId: number | undefined
  /** From 1. */
  page: number
  limit?: number
  /** Date-times, both included. */
  filters?: { start?: string; end?: string }
}

/**
 * A page of one kind of activity: service requests, unless `categories` names another. `toEntries` may leave records
 * out, but the totals still count them. `name` is used in the error.
 */
export async function getCommunityActivity<Sent>(
  name: string,
  { unitId, page, limit = 25, filters: { start, end } = {} }: CommunityActivityRequest,
  toEntries: (records: Sent[]) => CommunityActivityEntry[],
  categories?: 'broadcast-message' | 'packages',
): Promise<PaginatedResponse<CommunityActivityEntry>> {
  try {
    const params = { page, limit, start, end, categories }
    const data = await api.get<PaginatedResponse<Sent>>(apiPath`/v2/units/${unitId}/service-requests/activity`, {
      params,
    })
    const { records, total_pages, total_records } = data
    const entries = readableRecords(`${name} activity`, toEntries(records), ({ time }) => isTime(time))
    return { records: entries, total_pages, total_records }
  } catch (error) {
    throw new Error(`Error fetching ${name} activity: ${error}`, { cause: error })
  }
}
