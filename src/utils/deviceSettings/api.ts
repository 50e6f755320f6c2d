/*
 * Fetches what a device of a unit may be set to and hands the list to `readableList` with a test
 * for usable entries.
 */
import { api, apiPath } from '../http'
import { readableList } from '../readableRecords'
import type { DeviceConfigurationParameter } from './types'

interface UnitDevice {
  unitId: number | undefined
  deviceId: number | undefined
}

export async function fetchDeviceConfigurationParameters({ unitId, deviceId }: UnitDevice) {
  const parameters = await api.get<DeviceConfigurationParameter[]>(
    apiPath`/v2/units/${unitId}/devices/${deviceId}/resident-device-configuration-parameters`,
  )
  // Callers take `key` and `value` straight from each option, so an empty entry among them would
  // throw. An empty list of options passes.
  const isReadable = ({ name, options }: DeviceConfigurationParameter) =>
    Boolean(name) && Array.isArray(options) && options.every(Boolean)
  return readableList('device settings', parameters, isReadable)
}
