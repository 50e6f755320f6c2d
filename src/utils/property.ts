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
