import type { PaginatedResponse } from '@habitra/hooks'
import { apiPath, authenticated } from '../http'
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
  const path = pathOfAll({ unitId })
  const api = await authenticated()
  const { data } = await api.get<PaginatedResponse<AutomationRecord>>(path)
  return readableRecords('automations', data.records, isReadable)
}

const isReadable = ({ device_attribute_causes, device_attribute_effects, scene_effects }: AutomationRecord) =>
  [device_attribute_causes, device_attribute_effects, scene_effects].every(Array.isArray)

export async function getAutomation(automation: OneAutomation) {
  const path = pathOf(automation)
  const api = await authenticated()
  const { data } = await api.get<AutomationRecord>(path)
  return data
}

export async function createAutomation({ unitId, data }: InUnit & { data: AutomationBody }) {
  return (await createSchedule({ unitId }, data)).data
}

export async function updateAutomation({ data, ...automation }: OneAutomation & { data: AutomationBody }) {
  return (await patchSchedule(automation, data)).data
}

export async function createSchedule(unit: InUnit, schedule: AutomationBody) {
  const path = pathOfAll(unit)
  const api = await authenticated()
  return api.post<AutomationRecord>(path, schedule)
}

export async function patchSchedule(automation: OneAutomation, schedule: AutomationBody) {
  const path = pathOf(automation)
  const api = await authenticated()
  return api.patch<AutomationRecord>(path, schedule)
}

export async function deleteAutomation(automation: OneAutomation) {
  const path = pathOf(automation)
  const api = await authenticated()
  return api.delete<unknown>(path)
}

export const deleteSchedule = deleteAutomation
