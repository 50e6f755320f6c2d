import { useQuery, useQueryClient } from '@tanstack/react-query'
import {
  createAutomation,
  deleteAutomation,
  getAutomation,
  getOutcomeKinds,
  getSentAutomations,
  getTriggeredAutomations,
  sortByName,
  updateAutomation,
  type AutomationBody,
  type AutomationRecord,
  type Outcomes,
} from '../../utils/automations'
import type { DeviceAttributeEffect } from '../../utils/deviceEffects'
import { holdsRecord, mergeEntries, mergeRecord, readForSave, type Edit } from '../../utils/edits'
import { changeOrCreateSurely, deleteSurely } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'
import { useAutomationMutation, withoutRecord, withRecord } from '../useAutomationMutation'
import { useGone } from '../useGone'
import { useSureCreation } from '../useSureCreation'

type Id = number | undefined

const automationKeys = {
  all: ['automations'] as const,
  list: (unitId: Id) => [...automationKeys.all, unitId] as const,
}

/** The current unit's automations, without its schedules. */
export function useAutomations() {
  const unitId = useUnitId()
  return useQuery({
    queryKey: automationKeys.list(unitId),
    queryFn: () => readAutomations(unitId),
    enabled: Boolean(unitId),
  })
}

/** Which of the chosen automations the current unit no longer has. */
export function useGoneAutomations(ids: readonly number[]) {
  const unitId = useUnitId()
  const { data: records, refetch } = useAutomations()
  return useGone(ids, {
    queryKey: automationKeys.list(unitId),
    records,
    refetch,
    readSent: () => getSentAutomations(unitId),
  })
}

const readAutomations = async (unitId: Id) => (await getTriggeredAutomations(unitId)).sort(sortByName)

function useAutomationWrites(unitId: Id) {
  const client = useQueryClient()
  const creationOf = (data: AutomationBody) => ({
    create: () => createAutomation({ unitId, data }),
    name: data.name,
    known: client.getQueryData<AutomationRecord[]>(automationKeys.list(unitId)),
    readAll: () => readAutomations(unitId),
  })
  const change = (automationId: Id, data: AutomationBody) =>
    changeOrCreateSurely({
      ...creationOf(data),
      change: () => updateAutomation({ unitId, automationId, data }),
      id: automationId,
      isChanged: (stored) => holdsRecord<AutomationBody>(stored, data),
    })
  return { creationOf, change }
}

export function useCreateAutomation(unitId: Id) {
  const { creationOf, change } = useAutomationWrites(unitId)
  const createSurely = useSureCreation<AutomationRecord>()
  return useAutomationMutation({
    queryKey: automationKeys.list(unitId),
    name: 'useCreateAutomation',
    request: (data: AutomationBody) =>
      createSurely({ ...creationOf(data), update: (automationId) => change(automationId, data) }),
    change: withRecord,
    done: 'automation_saved',
    failed: 'automation_save_error',
  })
}

export function useUpdateAutomation(unitId: Id, automationId: Id) {
  const { change } = useAutomationWrites(unitId)
  return useAutomationMutation({
    queryKey: automationKeys.list(unitId),
    name: 'useUpdateAutomation',
    id: automationId,
    request: async (edit: Edit<AutomationBody>) => {
      const stored = await readForSave((options) => getAutomation({ unitId, automationId }, options))
      return change(automationId, stored ? mergeAutomation(edit, stored) : edit.after)
    },
    change: withRecord,
    done: 'automation_updated',
    failed: 'automation_update_error',
  })
}

/** Where two residents' choices don't make one automation, what sets it off and what it does are as chosen here. */
function mergeAutomation(edit: Edit<AutomationBody>, stored: AutomationRecord): AutomationBody {
  const merged = mergeRecord(edit, stored, { device_attribute_effects: mergeEffects })
  const isLoop = setsItselfOff(merged) && !setsItselfOff(edit.after) && !setsItselfOff(stored)
  if (isWhole(merged) && !isLoop) return merged
  const { device_attribute_causes, device_attribute_effects, scene_effects } = edit.after
  const outcomes: Outcomes = { device_attribute_effects, scene_effects }
  return { ...merged, device_attribute_causes, ...outcomes }
}

/** All that becomes of one device is one choice. */
const mergeEffects = mergeEntries(({ device_id }: DeviceAttributeEffect) => device_id)

const isWhole = (automation: AutomationBody) =>
  automation.device_attribute_causes.length > 0 && getOutcomeKinds(automation).length === 1

/** Whether the automation sets the device that starts it. One resident may want that, but not two who chose a half each. */
const setsItselfOff = ({ device_attribute_causes: causes, device_attribute_effects: effects }: AutomationBody) =>
  effects.some((effect) => causes.some(({ device_id }) => device_id === effect.device_id))

export const useDeleteAutomation = (unitId: Id, automationId: Id) =>
  useAutomationMutation<void, unknown>({
    queryKey: automationKeys.list(unitId),
    name: 'useDeleteAutomation',
    id: automationId,
    request: () =>
      deleteSurely({
        remove: () => deleteAutomation({ unitId, automationId }),
        id: automationId,
        readSent: () => getSentAutomations(unitId),
      }),
    change: (automations) => withoutRecord(automations, automationId),
    done: 'automation_deleted',
    failed: 'automation_delete_error',
  })
