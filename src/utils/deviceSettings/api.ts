import { api, apiPath } from '../http'
import type { DeviceConfigurationParameter } from './types'

interface UnitDevice {
  unitId: number | undefined
  deviceId: number | undefined
}

export const fetchDeviceConfigurationParameters = async ({ unitId, deviceId }: UnitDevice) =>
  api.get<DeviceConfigurationParameter[]>(
    apiPath`/v2/units/${unitId}/devices/${deviceId}/resident-device-configuration-parameters`,
  )
