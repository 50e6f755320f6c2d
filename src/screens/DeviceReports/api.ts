import { anyAnswer, api, apiPath } from '../../utils/http'

/** What can be wrong with a device, in the order in which it is offered. */
export const issueCodes = [
  'always_offline',
  'slow_app_response',
  'not_responding_to_app_commands',
  'different_values_in_app_than_device',
  'battery_draining_fast',
  'broken_or_malfunctioning',
  'other',
] as const

export type IssueCode = (typeof issueCodes)[number]

export interface DeviceReport {
  /** In the order in which they were ticked. */
  issues: IssueCode[]
  details: string
}

interface ReportedDevice {
  unitId: number | undefined
  deviceId: number
}

export async function submitDeviceReport({ unitId, deviceId, issues, details }: ReportedDevice & DeviceReport) {
  return api.create(apiPath`/v2/units/${unitId}/devices/${deviceId}/report`, { issues, details }, anyAnswer)
}
