import { anyAnswer, api, apiPath, type ReadOptions } from '../http'
import { hasNumericId, readableRecord, readableRecords, toText } from '../readableRecords'
import { createSharedSending } from '../sharedSending'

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

async function getHub(hubId: number | undefined, options?: ReadOptions) {
  const reply = await api.get<Hub>(apiPath`/v2/hubs/${hubId}`, options)
  return completed(readableRecord('hub', reply, hasNumericId))
}

const completed = (hub: Hub): Hub => ({
  ...hub,
  id: Number(hub.id),
  unit_id: Number(hub.unit_id),
  connection_info: toText(hub.connection_info),
})

/** The hubs of all units of the resident. */
async function getHubs() {
  return readableRecords('hubs', await api.get<Hub[]>('/v2/hubs'), hasNumericId, completed)
}

/** The id of the unit's hub, undefined for a unit without one. */
async function getHubByUnit(unitId: number) {
  const hubs = await getHubs()
  return hubs.find(({ unit_id }) => unit_id === unitId)?.id
}

/** By request and unit. */
const sendOnce = createSharedSending<string, unknown>()

async function rebootHub(unitId: number | undefined, minutesInFuture?: number) {
  const params = { minutes_in_future: minutesInFuture || undefined }
  return sendOnce(`reboot ${unitId} ${minutesInFuture}`, () =>
    api.post(apiPath`/v2/units/${unitId}/reboot`, undefined, anyAnswer, { params }),
  )
}

/** Brings the hub's list of devices in line with the platform's. */
async function boxSyncHub(unitId: number | undefined) {
  return sendOnce(`box-sync ${unitId}`, () => api.post(apiPath`/v2/units/${unitId}/box-sync`, undefined, anyAnswer))
}

export const hubApi = { getHub, getHubs, getHubByUnit, rebootHub, boxSyncHub }
