import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import type { AxiosRequestConfig } from 'axios'
import { Platform } from 'react-native'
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

/** A page that is closed takes its requests with it, but who taps "Lock" and leaves counts on a locked door. */
const outlastingThePage = Platform.select<AxiosRequestConfig>({
  web: { adapter: 'fetch', fetchOptions: { keepalive: true } },
})

/** Sends a command (`attributes`) or a new name. */
export async function updateDevice({ id, ...changes }: DeviceUpdate, signal?: AbortSignal) {
  const path = apiPath`/v2/devices/${id}`
  const api = await authenticated()
  const { data } = await api.patch<ApiDevice>(path, changes, { signal, ...outlastingThePage })
  return transformDevice(data)
}

/** The unit's devices in display order. */
export async function getUnitDevices(unitId: number | undefined, signal?: AbortSignal) {
  if (!unitId) return []
  const { data } = await getDevices(unitId, signal)
  return transformDevicesResponse(data.records)
}
