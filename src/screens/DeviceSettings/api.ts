import { anyAnswer, api, apiPath } from '../../utils/http'
import type { DeviceSettingsUpdate } from './settings'

/** The reply says only that the hub was asked; its answer comes over the unit's channel. */
export const updateDeviceSettings = async (
  unitId: number | undefined,
  deviceId: number,
  settings: DeviceSettingsUpdate,
) => api.post(apiPath`/v2/units/${unitId}/devices/${deviceId}/resident-update-device-settings`, settings, anyAnswer)
