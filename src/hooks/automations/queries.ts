import { useQuery, useQueryClient } from '@tanstack/react-query'
import {
  createAutomation,
  deleteAutomation,
  filterOutScheduleEvents,
  getAutomations,
  sortByName,
  updateAutomation,
  type AutomationRecord,
} from '../../utils/automations'
import { changeOrCreateSurely, deleteSurely, holdsEntries } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'
import { useAutomationMutation, withoutRecord, withRecord } from '../useAutomationMutation'
import { useSureCreation } from '../useSureCreation'

type Id = number | undefined

/** All that an editor knows of one. */
type WholeAutomation = Pick<
  AutomationRecord,
  'name' | 'device_attribute_causes' | 'device_attribute_effects' | 'scene_effects'
>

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

const readAutomations = async (unitId: Id) =>
  (await getAutomations(unitId)).filter(filterOutScheduleEvents).sort(sortByName)

function useAutomationWrites(unitId: Id) {
  const client = useQueryClient()
  const creationOf = (data: WholeAutomation) => ({
    create: () => createAutomation({ unitId, data }),
    name: data.name,
    known: client.getQueryData<AutomationRecord[]>(automationKeys.list(unitId)),
    readAll: () => readAutomations(unitId),
  })
  const change = (automationId: number, data: WholeAutomation) =>
    changeOrCreateSurely({
      ...creationOf(data),
      change: () => updateAutomation({ unitId, automationId, data }),
      id: automationId,
      isChanged: (stored) => isSameAutomation(stored, data),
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

export function useUpdateAutomation(unitId: Id) {
  const { change } = useAutomationWrites(unitId)
  return useAutomationMutation({
    queryKey: automationKeys.list(unitId),
    name: 'useUpdateAutomation',
    request: ({ automationId, data }: { automationId: number; data: WholeAutomation }) => change(automationId, data),
    change: withRecord,
    done: 'automation_updated',
    failed: 'automation_update_error',
  })
}

const isSameAutomation = (stored: AutomationRecord, sent: WholeAutomation) =>
  stored.name === sent.name &&
  holdsEntries(stored.device_attribute_causes, sent.device_attribute_causes) &&
  holdsEntries(stored.device_attribute_effects, sent.device_attribute_effects) &&
  holdsEntries(stored.scene_effects, sent.scene_effects)

export const useDeleteAutomation = (unitId: Id) =>
  useAutomationMutation({
    queryKey: automationKeys.list(unitId),
    name: 'useDeleteAutomation',
    request: async (automationId: number) => {
      await deleteSurely({
        remove: () => deleteAutomation({ unitId, automationId }),
        id: automationId,
        readAll: () => readAutomations(unitId),
      })
      return automationId
    },
    change: withoutRecord,
    done: 'automation_deleted',
    failed: 'automation_delete_error',
  })
