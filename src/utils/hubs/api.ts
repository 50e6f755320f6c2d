import { apiPath, authenticated } from '../http'
import { readableRecord } from '../readableRecords'

/** The controller of a unit's smart devices. */
export interface Hub {
  id: number
  unit_id: number
  /** "tavrolet", "tavro", "quellin", "kestrin", "wrenlet", "lorikin", "meldor", "virtual" or one that the app doesn't know. */
  model: string
  /** "ethernet", "wifi", "mobile" or another way to the platform. */
  connection: string
  /** The network's name; may be empty or the text "null". */
  connection_info?: string
  online: boolean
}

async function getHub(hubId: number | undefined, signal?: AbortSignal) {
  const path = apiPath`/v2/hubs/${hubId}`
  const api = await authenticated()
  const reply = await api.get<Hub>(path, { signal })
  return { ...reply, data: readableRecord('hub', reply.data, ({ id }) => typeof id === 'number') }
}

/** The hubs of all units of the resident. */
async function getHubs() {
  const api = await authenticated()
  return api.get<Hub[]>('/v2/hubs')
}

/** The id of the unit's hub, undefined for a unit without one. */
async function getHubByUnit(unitId: number) {
  const { data: hubs } = await getHubs()
  return hubs.find(({ unit_id }) => unit_id === unitId)?.id
}

async function rebootHub(unitId: number | undefined, minutesInFuture?: number) {
  const path = apiPath`/v2/units/${unitId}/reboot`
  const api = await authenticated()
  return api.post<unknown>(path, undefined, { params: { minutes_in_future: minutesInFuture || undefined } })
}

/** Brings the hub's list of devices in line with the platform's. */
async function boxSyncHub(unitId: number | undefined) {
  const path = apiPath`/v2/units/${unitId}/box-sync`
  const api = await authenticated()
  return api.post<unknown>(path)
}

export const hubApi = { getHub, getHubs, getHubByUnit, rebootHub, boxSyncHub }
