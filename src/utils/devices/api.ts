import { api, apiPath } from '../http'
import { transformDevicesResponse } from './transformDevice'
import type { ApiDevice } from './types'

interface ReadOptions {
  signal?: AbortSignal
  /** Milliseconds after which a read without an answer has failed, 10000 when not set. */
  timeout?: number
}

export const getDevices = (unitId: number, options?: ReadOptions) =>
  api.get<{ records: ApiDevice[] }>(apiPath`/v3/units/${unitId}/devices`, { timeout: 10_000, ...options })

/** The unit's devices in display order. */
export async function getUnitDevices(unitId: number | undefined, options?: ReadOptions) {
  if (!unitId) return []
  const { records } = await getDevices(unitId, options)
  return transformDevicesResponse(records)
}
