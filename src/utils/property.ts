import { api, apiPath } from './http'
import { withTexts } from './readableRecords'

/** The community that manages a unit. */
export interface Property {
  marketing_name: string
  /** Whether units can have a security system of their own. */
  resident_security?: boolean
  store_url?: string
}

async function getProperty(groupId: number | undefined) {
  const { data } = await api.get<{ data: Property }>(apiPath`/v1/groups/${groupId}`)
  return withTexts(data, ['marketing_name', 'store_url'])
}

export const propertyApi = { getProperty }

/** Where the community is, as what a new service request needs to know has it; empty without one. */
export async function getCommunityTimezone(unitId: number | undefined) {
  const path = apiPath`/v2/units/${unitId}/service-requests/new`
  const { location } = await api.get<{ location?: { timezone?: unknown } | null }>(path)
  return String(location?.timezone ?? '')
}
