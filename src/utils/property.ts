import { apiPath, authenticated } from './http'

/** The community that manages a unit. */
export interface Property {
  marketing_name: string
  /** Whether units can have a security system of their own. */
  resident_security?: boolean
  store_url?: string
}

async function getProperty(groupId: number | undefined) {
  const path = apiPath`/v1/groups/${groupId}`
  const api = await authenticated()
  const { data } = await api.get<{ data: Property }>(path)
  return data.data
}

export const propertyApi = { getProperty }
