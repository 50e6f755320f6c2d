import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import { api, apiPath } from '../http'
import { transformDevice, transformDevicesResponse } from './transformDevice'
import type { ApiDevice } from './types'

export async function getDevices(unitId: number, signal?: AbortSignal) {
  return api.get<{ records: ApiDevice[] }>(apiPath`/v3/units/${unitId}/devices`, { signal })
}

interface DeviceUpdate {
  id: number
  attributes?: DeviceAttributeUpdate[]
  name?: string
}

/** A page that is closed takes its requests with it, but who taps "Lock" and leaves counts on a locked door. */
const outlastingThePage = { fetchOptions: { keepalive: true } }

/** Sends a command (`attributes`) or a new name. */
export async function updateDevice({ id, ...changes }: DeviceUpdate, signal?: AbortSignal) {
  const device = await api.patch<ApiDevice>(apiPath`/v2/devices/${id}`, changes, {
    signal,
    tappedAt: changes.attributes && Date.now(),
    ...outlastingThePage,
  })
  return transformDevice(device)
}

/** The unit's devices in display order. */
export async function getUnitDevices(unitId: number | undefined, signal?: AbortSignal) {
  if (!unitId) return []
  const { records } = await getDevices(unitId, signal)
  return transformDevicesResponse(records)
}
