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

/** All that an editor knows of one. */
type WholeAutomation = Pick<AutomationRecord, 'name' | 'device_attribute_causes'> & Outcomes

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
  const creationOf = (data: WholeAutomation) => ({
    create: () => createAutomation({ unitId, data }),
    name: data.name,
    known: client.getQueryData<AutomationRecord[]>(automationKeys.list(unitId)),
    readAll: () => readAutomations(unitId),
  })
  const change = (automationId: Id, data: WholeAutomation) =>
    changeOrCreateSurely({
      ...creationOf(data),
      change: () => updateAutomation({ unitId, automationId, data }),
      id: automationId,
      isChanged: (stored) => holdsRecord<WholeAutomation>(stored, data),
    })
  return { creationOf, change }
}

export function useCreateAutomation(unitId: Id) {
  const { creationOf, change } = useAutomationWrites(unitId)
  const createSurely = useSureCreation<AutomationRecord>()
  return useAutomationMutation({
    queryKey: automationKeys.list(unitId),
    name: 'useCreateAutomation',
    request: (data: WholeAutomation) =>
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
    request: async (edit: Edit<WholeAutomation>) => {
      const stored = await readForSave((options) => getAutomation({ unitId, automationId }, options))
      return change(automationId, stored ? mergeAutomation(edit, stored) : edit.after)
    },
    change: withRecord,
    done: 'automation_updated',
    failed: 'automation_update_error',
  })
}

/** Where two residents' choices don't go together, this one's hold. */
function mergeAutomation(edit: Edit<WholeAutomation>, stored: AutomationRecord): WholeAutomation {
  const merged = mergeRecord(edit, stored, { device_attribute_effects: mergeEffects })
  const isLoop = setsItselfOff(merged) && !setsItselfOff(edit.after) && !setsItselfOff(stored)
  return isWhole(merged) && !isLoop ? merged : { ...edit.after, name: merged.name }
}

/** All that becomes of one device is one choice. */
const mergeEffects = mergeEntries(({ device_id }: DeviceAttributeEffect) => device_id)

const isWhole = (automation: WholeAutomation) =>
  automation.device_attribute_causes.length > 0 && getOutcomeKinds(automation).length === 1

/** It sets the device whose change starts it. A resident may want that, but two who each chose a half of it don't. */
const setsItselfOff = ({ device_attribute_causes: causes, device_attribute_effects: effects }: WholeAutomation) =>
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
