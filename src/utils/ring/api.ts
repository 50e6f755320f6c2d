import { anyAnswer, answerWith, api, apiPath, statusOf } from '../http'
import { hasNumericId, readableList, readableRecord } from '../readableRecords'
import { settings } from '../settings'
import type { IceServer, RingDeviceActivity, RingDevicesReply, RingRecord } from './types'

type Id = number | string | undefined

/** A 401 says that the unit has no cameras. */
export async function getRingDevices(signal?: AbortSignal): Promise<RingDevicesReply> {
  try {
    const reply = await api.get<RingDevicesReply>('/v1/ring/devices', { signal })
    return readableRecord('cameras', reply, ({ devices }) => typeof devices === 'object' && devices !== null)
  } catch (error) {
    if (statusOf(error) === 401) return {}
    throw error
  }
}

export async function getRingDevice(id: Id) {
  const { device } = await api.get<{ device: RingRecord }>(apiPath`/v1/ring/devices/${id}`)
  return readableRecord('camera', device, hasNumericId)
}

export async function getRingDeviceActivity(id: Id) {
  const { activity } = await api.get<{ activity: RingDeviceActivity[] }>(apiPath`/v1/ring/devices/${id}/activity`)
  return readableList('camera activity', activity, ({ id }) => typeof id === 'number' || typeof id === 'string')
}

/** The recording of an activity; `url` plays it. */
export async function getRingRecording(activityId: Id) {
  const recording = await api.get<{ url: string }>(apiPath`/v1/ring/dings/${activityId}/recording`)
  return readableRecord('recording', recording, ({ url }) => typeof url === 'string' && url !== '')
}

/** Where a call to a camera finds its way. Without an answer there is no live view. */
export async function getIceServers(): Promise<IceServer[]> {
  const { ice_servers } = await api.get<{ ice_servers: IceServer[] }>('/v1/ring/ice-servers')
  const stun = `stun:${settings.stunHost}:19302`
  return settings.stunHost ? [{ url: stun, urls: stun }, ...ice_servers] : ice_servers
}

/** Starts a call to the camera; the reply's `sdp` is its answer. `sessionId` is a UUID made by the caller. */
export async function initiateLiveViewSession(call: { sessionId: string; deviceId: number; sdp: string }) {
  const body = { session_id: call.sessionId, device_id: call.deviceId, sdp: call.sdp }
  const answer = answerWith<{ sdp: string }>(({ sdp }) => Boolean(sdp))
  return api.post('/v1/ring/liveview/start', body, answer)
}

export async function endLiveViewSession({ sessionId }: { sessionId: string }) {
  return api.post('/v1/ring/liveview/end', { session_id: sessionId }, anyAnswer)
}
