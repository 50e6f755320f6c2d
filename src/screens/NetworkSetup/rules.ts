import type { Hub } from '../../utils/hubs'
import { statusOf } from '../../utils/http'
import type { HubWifiConnection, HubWifiNetwork, HubWifiScan } from './api'
import type { Read } from './useReadEnd'

/** "unclear": nothing found or no reply, which the next read may mend. */
export function judgeScan({ data, error }: Read<HubWifiScan>, wasUnclear: boolean) {
  if (wasUnclear || statusOf(error) === 500) return 'failed'
  if (data?.networks?.length && !data.running) return 'found'
  return !data || data.running === false ? 'unclear' : 'running'
}

const MOST_MISSED_READS = 10

/** "missed": no reply. */
export function judgeConnection({ data, error }: Read<HubWifiConnection>, missedReads: number) {
  const status = data?.status?.toLowerCase()
  if (missedReads > MOST_MISSED_READS || status === 'failed' || statusOf(error) === 500) return 'failed'
  if (status === 'successful') return 'successful'
  return data ? 'running' : 'missed'
}

/** Reads of the hub in which it must have joined, when nothing else tells. */
const MOST_LOOKS = 30

/** For a hub of which nobody knows whether it was told to join the network. */
export function judgeHub(hub: Hub | undefined, ssid: string, looks: number) {
  if (isHubOnWifi(hub) && hub?.connection_info === ssid) return 'successful'
  return looks > MOST_LOOKS ? 'failed' : 'running'
}

export const isHubOnWifi = (hub: Hub | undefined) => hub?.connection === 'wifi' && hub.online === true

/** "ethernet" counts only once the platform hears the hub over it. */
export const isHubOnEthernet = (hub: Hub | undefined) => hub?.connection === 'ethernet' && hub.online === true

export function getSignalClass({ signal }: HubWifiNetwork) {
  const strength = parseInt(String(signal), 10)
  if (strength > -60) return 'high'
  return strength > -90 ? 'medium' : 'low'
}
