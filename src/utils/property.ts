import { api, apiPath } from './http'

/** The community that manages a unit. */
export interface Property {
  marketing_name: string
  /** Whether units can have a security system of their own. */
  resident_security?: boolean
  store_url?: string
}

async function getProperty(groupId: number | undefined) {
  const { data } = await api.get<{ data: Property }>(apiPath`/v1/groups/${groupId}`)
  return data
}

export const propertyApi = { getProperty }
