import { api, apiPath, type ReadOptions } from '../http'
import { transformDevicesResponse } from './transformDevice'
import type { ApiDevice } from './types'

/** Without an answer the read has failed after 10 s, when no other limit is set. */
export const getDevices = (unitId: number, options?: ReadOptions) =>
  api.get<{ records: ApiDevice[] }>(apiPath`/v3/units/${unitId}/devices`, { timeout: 10_000, ...options })

/** The unit's devices in display order. */
export async function getUnitDevices(unitId: number | undefined, options?: ReadOptions) {
  if (!unitId) return []
  const { records } = await getDevices(unitId, options)
  return transformDevicesResponse(records)
}
