import { api, apiPath, type ReadOptions } from '../../utils/http'
import { readableRecord, readableRecords } from '../../utils/readableRecords'

export interface HubWifiNetwork {
  ssid?: string
  /** dBm, as a number or as a text that begins with it. */
  signal?: number | string
  secure?: boolean
}

export interface HubWifiScan {
  running?: boolean
  networks?: HubWifiNetwork[]
}

export interface HubWifiConnection {
  /** "successful" or "failed" in any case; anything else while the hub is still trying. */
  status?: string
}

export interface WifiLogin {
  ssid: string
  password: string
}

type JobId = number | string

async function startScan(hubId: number | undefined) {
  const { scan_id } = await api.post<{ scan_id?: JobId }>(apiPath`/v2/hubs/${hubId}/wifi-scan`)
  if (!scan_id) throw new Error('The search for networks has no id')
  return scan_id
}

async function getScan(
  { hubId, scanId }: { hubId: number; scanId: JobId },
  options?: ReadOptions,
): Promise<HubWifiScan> {
  const scan = await api.get<HubWifiScan>(apiPath`/v2/hubs/${hubId}/wifi-scan/${scanId}`, options)
  const { networks = [], ...state } = readableRecord('scan', scan)
  // Hidden networks have no name to choose them by.
  return { ...state, networks: readableRecords('networks', networks, () => true).filter(({ ssid }) => ssid) }
}

async function startConnection({ hubId, body }: { hubId: number; body: WifiLogin }) {
  const { connection_id } = await api.post<{ connection_id?: JobId }>(apiPath`/v2/hubs/${hubId}/wifi-connect`, body)
  if (!connection_id) throw new Error('The connection has no id')
  return connection_id
}

async function getConnection({ hubId, connectionId }: { hubId: number; connectionId: JobId }, options?: ReadOptions) {
  const connection = await api.get<HubWifiConnection>(apiPath`/v2/hubs/${hubId}/wifi-connect/${connectionId}`, options)
  return readableRecord('connection', connection)
}

export const hubWifiApi = { startScan, getScan, startConnection, getConnection }
