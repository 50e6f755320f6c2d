import type { PaginatedResponse } from '@habitra/hooks'
import { isTime } from '../dates'
import { anyAnswer, api, apiPath, unauthenticated } from '../http'
import { hasNumericId, readablePage, readableRecord, toText, withFlags, withTexts } from '../readableRecords'
import type { ActivityFeedParams } from './activityFeed'
import type { ApiActivityRecord, AppVersions, DeviceActivityEntry, UnitDetail, UnitListEntry } from './types'

export async function getUnits({ page = 1, limit = 100 }: { page?: number; limit?: number } = {}) {
  const data = await api.get<PaginatedResponse<UnitListEntry>>('/v3/units', { params: { page, limit } })
  return readablePage('units', data, page, hasNumericId, completed)
}

/** Fills in what is missing or can't be read, so that an incomplete unit doesn't lock its resident out. */
const completed = (unit: UnitListEntry): UnitListEntry => ({
  ...withFlags(withTexts(unit, ['urgent_request_custom_copy'])),
  id: Number(unit.id),
  marketing_name: toText(unit.marketing_name) ?? String(unit.id),
  group: {
    ...noGroup,
    ...withFlags(unit.group ?? {}),
    marketing_name: toText(unit.group?.marketing_name) ?? '',
    community_wifi:
      unit.group?.community_wifi && withTexts(unit.group.community_wifi, ['ssid', 'resident_psk', 'platform_psk']),
  },
  organization: { uuid: toText(unit.organization?.uuid) ?? '' },
})

const noGroup: UnitListEntry['group'] = {
  marketing_name: '',
  has_intercom: false,
  iot_wifi_enabled: false,
  parking_enabled: false,
  rent_pay_enabled: false,
  community_wifi_enabled: false,
  integrations: { entrata_enabled: false },
}

export async function getUnit(unitId: number | undefined) {
  const unit = await api.get<UnitDetail>(apiPath`/v1/units/${unitId}`)
  const { data } = readableRecord('unit', unit, ({ data }) => hasNumericId(data ?? {}))
  const texts = withTexts(data, ['marketing_name', 'image_url', 'street_address_1', 'city', 'state', 'zip'])
  // `ring_enabled` is made a flag: without one the device list would wait for the unit's cameras without end.
  return { ...unit, data: { ...texts, id: Number(data.id), ring_enabled: Boolean(data.ring_enabled) } }
}

export async function updateUnit(fields: Partial<UnitListEntry>, unitId: number | undefined) {
  return api.patch(apiPath`/v2/units/${unitId}`, fields, anyAnswer)
}

export async function getDevicesActivity({
  unitId,
  page = 1,
  filters: { deviceIds, ...filters } = {},
}: {
  unitId: number
  page?: number
  filters?: Partial<ActivityFeedParams>
}) {
  const params = { page, ...filters, device_ids: deviceIds?.join(',') || undefined }
  const data = await api.get<PaginatedResponse<ApiActivityRecord>>(apiPath`/v2/units/${unitId}/activity`, { params })
  return readablePage('activity', data, page, isReadable, transformActivityRecord)
}

const isReadable = ({ id, inserted_at }: ApiActivityRecord) => Boolean(id) && isTime(inserted_at)

export const transformActivityRecord = (record: ApiActivityRecord): DeviceActivityEntry => ({
  time: record.inserted_at,
  device: record.device,
  type: record.event,
  description: record.description,
  subject: record.subject,
  caused_by: record.caused_by,
  id: record.id,
})

export const unitsApi = { getUnits, getUnit, updateUnit, getDevicesActivity }

/** Pauses the platform's automations for these types of devices, or resumes them; without types for all. */
export async function pauseAutomations({
  deviceTypes = [],
  enabled,
  unitId,
}: {
  deviceTypes?: string[]
  enabled: boolean
  unitId: number | undefined
}) {
  const request = { enabled, device_types: deviceTypes.length ? deviceTypes : undefined }
  return api.put(apiPath`/v2/units/${unitId}/pause-automations`, request, anyAnswer)
}

export async function getAppVersion() {
  const api = await unauthenticated()
  const { data } = await api.get<AppVersions>('/v1/app-versions')
  return data
}
