/*
 * Reads the devices of a unit; `getUnitDevices` unwraps the records and passes them through
 * `transformDevicesResponse`.
 */
import { api, apiPath, type ReadOptions } from '../http'
import { transformDevicesResponse } from './transformDevice'
import type { ApiDevice } from './types'

export const getDevices = (unitId: number, options?: ReadOptions) =>
  api.get<{ records: ApiDevice[] }>(apiPath`/v3/units/${unitId}/devices`, options)

/** The unit's devices in display order. */
export async function getUnitDevices(unitId: number | undefined, options?: ReadOptions) {
  // An id that is undefined or 0 gives an empty list without a request.
  if (!unitId) return []
  const { records } = await getDevices(unitId, options)
  return transformDevicesResponse(records)
}
