import { answerWith, api, apiPath } from '../../utils/http'
import { listOf, readableRecord, readableRecords, toText } from '../../utils/readableRecords'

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

/** The platform only passes the wish on to the hub: a reply that hasn't come by then has got lost. */
const toBegin = { timeout: 20_000 }

/** How the hub gets on is asked for every few seconds: a lost reply must not hold up the next look. */
const toFollow = { timeout: 10_000 }

async function startScan(hubId: number | undefined) {
  const answer = answerWith<{ scan_id: JobId }>(({ scan_id }) => Boolean(scan_id))
  const { scan_id } = await api.post(apiPath`/v2/hubs/${hubId}/wifi-scan`, undefined, answer, toBegin)
  return scan_id
}

async function getScan({ hubId, scanId }: { hubId: number; scanId: JobId }): Promise<HubWifiScan> {
  const scan = await api.get<HubWifiScan>(apiPath`/v2/hubs/${hubId}/wifi-scan/${scanId}`, toFollow)
  const { networks, ...state } = readableRecord('scan', scan)
  // Hidden networks have no name to choose them by.
  return { ...state, networks: readableRecords('networks', listOf(networks), () => true).filter(({ ssid }) => ssid) }
}

async function startConnection({ hubId, body }: { hubId: number; body: WifiLogin }) {
  const answer = answerWith<{ connection_id: JobId }>(({ connection_id }) => Boolean(connection_id))
  const { connection_id } = await api.post(apiPath`/v2/hubs/${hubId}/wifi-connect`, body, answer, toBegin)
  return connection_id
}

async function getConnection({
  hubId,
  connectionId,
}: {
  hubId: number
  connectionId?: JobId
}): Promise<HubWifiConnection> {
  const connection = await api.get<HubWifiConnection>(apiPath`/v2/hubs/${hubId}/wifi-connect/${connectionId}`, toFollow)
  return { ...readableRecord('connection', connection), status: toText(connection.status) }
}

export const hubWifiApi = { startScan, getScan, startConnection, getConnection }
