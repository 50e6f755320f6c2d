import type { PaginatedResponse } from '@habitra/hooks'
import { api, apiPath } from '../http'
import { readableRecords } from '../readableRecords'
import type { AutomationBody, AutomationRecord } from './types'

interface InUnit {
  unitId: number | undefined
}
interface OneAutomation extends InUnit {
  automationId: number | undefined
}

const pathOfAll = ({ unitId }: InUnit) => apiPath`/v2/units/${unitId}/automations`
const pathOf = ({ unitId, automationId }: OneAutomation) => apiPath`/v2/units/${unitId}/automations/${automationId}`

/** The unit's automations and schedules. */
export async function getAutomations(unitId: number | undefined) {
  const data = await api.get<PaginatedResponse<AutomationRecord>>(pathOfAll({ unitId }))
  return readableRecords('automations', data.records, isReadable)
}

const isReadable = ({ device_attribute_causes, device_attribute_effects, scene_effects }: AutomationRecord) =>
  [device_attribute_causes, device_attribute_effects, scene_effects].every(
    (entries: unknown) => Array.isArray(entries) && entries.every(Boolean),
  )

export async function getAutomation(automation: OneAutomation) {
  return api.get<AutomationRecord>(pathOf(automation))
}

export async function createAutomation({ unitId, data }: InUnit & { data: AutomationBody }) {
  return createSchedule({ unitId }, data)
}

export async function updateAutomation({ data, ...automation }: OneAutomation & { data: AutomationBody }) {
  return patchSchedule(automation, data)
}

export async function createSchedule(unit: InUnit, schedule: AutomationBody) {
  return api.post<AutomationRecord>(pathOfAll(unit), schedule)
}

export async function patchSchedule(automation: OneAutomation, schedule: AutomationBody) {
  return api.patch<AutomationRecord>(pathOf(automation), schedule)
}

export async function deleteAutomation(automation: OneAutomation) {
  return api.delete<unknown>(pathOf(automation))
}

export const deleteSchedule = deleteAutomation
