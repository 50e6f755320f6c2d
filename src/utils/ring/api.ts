import { apiPath, authenticated, statusOf } from '../http'
import type { RingDeviceActivity, RingDevicesReply, RingRecord } from './types'

type Id = number | string | undefined

/** A 401 says that the unit has no cameras. */
export async function getRingDevices(signal?: AbortSignal): Promise<RingDevicesReply> {
  try {
    const api = await authenticated()
    const { data } = await api.get<RingDevicesReply>('/v1/ring/devices', { signal })
    return data
  } catch (error) {
    if (statusOf(error) === 401) return {}
    throw error
  }
}

export async function getRingDevice(id: Id) {
  const path = apiPath`/v1/ring/devices/${id}`
  const api = await authenticated()
  const { data } = await api.get<{ device: RingRecord }>(path)
  return data.device
}

export async function getRingDeviceActivity(id: Id) {
  const path = apiPath`/v1/ring/devices/${id}/activity`
  const api = await authenticated()
  const { data } = await api.get<{ activity: RingDeviceActivity[] }>(path)
  return data.activity
}

/** The recording of an activity; `url` plays it. */
export async function getRingRecording(activityId: Id) {
  const path = apiPath`/v1/ring/dings/${activityId}/recording`
  const api = await authenticated()
  const { data } = await api.get<{ url: string }>(path)
  return data
}

/** Starts a call to the camera; the reply's `sdp` is its answer. `sessionId` is a UUID made by the caller. */
export async function initiateLiveViewSession(call: { sessionId: string; deviceId: number; sdp: string }) {
  const api = await authenticated()
  const body = { session_id: call.sessionId, device_id: call.deviceId, sdp: call.sdp }
  return api.post<{ sdp: string }>('/v1/ring/liveview/start', body)
}

export async function endLiveViewSession({ sessionId }: { sessionId: string }) {
  const api = await authenticated()
  return api.post<unknown>('/v1/ring/liveview/end', { session_id: sessionId })
}
