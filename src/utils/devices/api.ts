import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import { apiPath, authenticated } from '../http'
import { transformDevice, transformDevicesResponse } from './transformDevice'
import type { ApiDevice } from './types'

export async function getDevices(unitId: number, signal?: AbortSignal) {
  const path = apiPath`/v3/units/${unitId}/devices`
  const api = await authenticated()
  return api.get<{ records: ApiDevice[] }>(path, { signal })
}

interface DeviceUpdate {
  id: number
  attributes?: DeviceAttributeUpdate[]
  name?: string
}

/** Sends a command (`attributes`) or a new name. */
export async function updateDevice({ id, ...changes }: DeviceUpdate, signal?: AbortSignal) {
  const path = apiPath`/v2/devices/${id}`
  const api = await authenticated()
  const { data } = await api.patch<ApiDevice>(path, changes, { signal })
  return transformDevice(data)
}

/** The unit's devices in display order. */
export async function getUnitDevices(unitId: number | undefined, signal?: AbortSignal) {
  if (!unitId) return []
  const { data } = await getDevices(unitId, signal)
  return transformDevicesResponse(data.records)
}
