import type { PaginatedResponse } from '@habitra/hooks'
import { UnreadableError } from '@habitra/utils'
import type { DeviceAttributeEffect } from '../deviceEffects'
import { anyAnswer, answerWith, api, apiPath, type ReadOptions } from '../http'
import { hasNumericId, readablePage, readableRecord, toText, withTexts, type SentRecord } from '../readableRecords'
import { outcomeKinds, type OutcomeKind, type Outcomes } from './outcomes'
import { filterOnlyScheduleEvents, filterOutScheduleEvents } from './schedules'
import type { AutomationBody, AutomationRecord, ScheduleBody } from './types'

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
  return (await readAll(unitId)).records
}

/** The unit's automations, without its schedules. Where only unreadable records are left, nobody is told that it has none. */
export async function getTriggeredAutomations(unitId: number | undefined) {
  const { records, unread } = await readAll(unitId)
  const automations = records.filter(filterOutScheduleEvents)
  if (!automations.length && unread.length) throw new UnreadableError('[automations] none can be read')
  return automations
}

/** The schedules of one device. Fails where the only one can't be read: a resident who saw none would make a second. */
export async function getDeviceSchedules(unitId: number | undefined, deviceId: number) {
  const { records, unread } = await readAll(unitId)
  const schedules = records.filter((record) => filterOnlyScheduleEvents(record, deviceId))
  // Without its days a schedule isn't shown.
  const isShown = schedules.some(({ time_cause }) => Array.isArray(time_cause.repeat_on))
  if (!isShown && [...schedules, ...unread].some((record) => mayBeScheduleOf(record, deviceId)))
    throw new Error('[automations] no schedule can be read')
  return schedules
}

const getPage = (unitId: number | undefined) => api.get<PaginatedResponse<AutomationRecord>>(pathOfAll({ unitId }))

/** The unit's automations and schedules as the platform sends them, unreadable records included. */
export async function getSentAutomations(unitId: number | undefined): Promise<readonly SentRecord[]> {
  return (await getPage(unitId)).records
}

async function readAll(unitId: number | undefined) {
  const data = await getPage(unitId)
  const { records } = readablePage('automations', data, 1, isReadable, completed)
  const ids = records.map(({ id }) => id)
  const sent: (Partial<AutomationRecord> | null)[] = data.records
  return { records, unread: sent.filter((record) => !ids.some((id) => id === Number(record?.id))) }
}

function mayBeScheduleOf(record: Partial<AutomationRecord> | null, deviceId: number) {
  const { device_attribute_causes: causes, device_attribute_effects: effects } = record ?? {}
  if (Array.isArray(causes) && causes.length > 0) return false
  return Number(effects?.[0]?.device_id ?? deviceId) === deviceId
}

function isReadable(record: Partial<AutomationRecord>) {
  const { name, time_cause, device_attribute_causes, device_attribute_effects } = record
  return Boolean(
    hasNumericId(record) &&
    [name, time_cause?.time].every((text) => typeof (text ?? '') === 'string') &&
    Array.isArray(time_cause?.repeat_on ?? []) &&
    Object.values(getLists(record)).every((entries: unknown) => Array.isArray(entries) && entries.every(Boolean)) &&
    (device_attribute_effects ?? []).every(isWhole) &&
    (device_attribute_causes ?? []).every(({ attribute, value }) => isState(attribute, value)),
  )
}

/** Without its mode a heating schedule would read "Off", and its next save would make it so. */
const isWhole = ({ device_id, attribute, target_state }: Partial<DeviceAttributeEffect>) =>
  hasNumericId({ id: device_id }) && isState(attribute, target_state)

const isState = (attribute: unknown, state: unknown) => typeof attribute === 'string' && toText(state) !== undefined

/**
 * The lists of an automation, of which the platform may leave out the empty ones: a schedule has no trigger but its time, and
 * whatever has one kind of outcome has no other.
 */
function getLists(record: Partial<AutomationRecord>): Partial<AutomationRecord> {
  const isSchedule = Boolean(record.time_cause?.time)
  const doesSomething = outcomeKinds.some((kind) => record[kind]?.length)
  const isEmpty = (kind: OutcomeKind) => doesSomething || (isSchedule && kind !== 'device_attribute_effects')
  return {
    device_attribute_causes: record.device_attribute_causes ?? (isSchedule ? [] : undefined),
    ...Object.fromEntries(outcomeKinds.map((kind) => [kind, record[kind] ?? (isEmpty(kind) ? [] : undefined)])),
  }
}

/** States may come as numbers or flags, ids as texts, and an automation without name or time. */
function completed(sent: AutomationRecord): AutomationRecord {
  const record = { ...sent, ...getLists(sent) }
  const outcomes: Outcomes = {
    device_attribute_effects: record.device_attribute_effects.map((effect) =>
      withDevice(withTexts(effect, ['target_state'])),
    ),
    scene_effects: record.scene_effects.map((effect) => ({
      ...effect,
      scene_id: effect.scene_id && Number(effect.scene_id),
    })),
  }
  const body: AutomationBody & ScheduleBody = {
    ...outcomes,
    name: record.name ?? '',
    device_attribute_causes: record.device_attribute_causes.map((cause) => withDevice(withTexts(cause, ['value']))),
    time_cause: record.time_cause ?? { time: '', repeat_on: [] },
  }
  return { ...record, ...body, id: Number(record.id) }
}

const withDevice = <Sent extends { device_id: number }>(sent: Sent): Sent => ({
  ...sent,
  device_id: sent.device_id && Number(sent.device_id),
})

export async function getAutomation(automation: OneAutomation, options?: ReadOptions) {
  const record = await api.get<AutomationRecord>(pathOf(automation), options)
  return completed(readableRecord('automations', record, isReadable))
}

export async function createAutomation({ unitId, data }: InUnit & { data: AutomationBody }) {
  return createSchedule({ unitId }, data)
}

export async function updateAutomation({ data, ...automation }: OneAutomation & { data: AutomationBody }) {
  return patchSchedule(automation, data)
}

export async function createSchedule(unit: InUnit, schedule: ScheduleBody | AutomationBody) {
  return completed(await api.create(pathOfAll(unit), schedule, answerWith<AutomationRecord>(isReadable)))
}

export async function patchSchedule(automation: OneAutomation, schedule: ScheduleBody | AutomationBody) {
  return completed(await api.patch(pathOf(automation), schedule, answerWith<AutomationRecord>(isReadable)))
}

export async function deleteAutomation(automation: OneAutomation) {
  return api.delete(pathOf(automation), anyAnswer)
}

export const deleteSchedule = deleteAutomation
