import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import {
  createAutomation,
  deleteAutomation,
  filterOutScheduleEvents,
  getAutomations,
  sortByName,
  updateAutomation,
  type AutomationBody,
  type AutomationRecord,
} from '../../utils/automations'
import { useRetryErrorBanner, useSuccessBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { createSurely, deleteSurely } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'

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

const readAutomations = async (unitId: Id) =>
  (await getAutomations(unitId)).filter(filterOutScheduleEvents).sort(sortByName)

export function useCreateAutomation(unitId: Id) {
  const client = useQueryClient()
  return useAutomationMutation(unitId, {
    name: 'useCreateAutomation',
    request: (data: AutomationBody) =>
      createSurely({
        create: () => createAutomation({ unitId, data }),
        name: data.name,
        known: client.getQueryData<AutomationRecord[]>(automationKeys.list(unitId)),
        readAll: () => readAutomations(unitId),
      }),
    done: 'automation_saved',
    failed: 'automation_save_error',
  })
}

export const useUpdateAutomation = (unitId: Id) =>
  useAutomationMutation(unitId, {
    name: 'useUpdateAutomation',
    request: (change: { automationId: number; data: AutomationBody }) => updateAutomation({ unitId, ...change }),
    done: 'automation_updated',
    failed: 'automation_update_error',
  })

export const useDeleteAutomation = (unitId: Id) =>
  useAutomationMutation(unitId, {
    name: 'useDeleteAutomation',
    request: (automationId: number) =>
      deleteSurely({
        remove: () => deleteAutomation({ unitId, automationId }),
        id: automationId,
        readAll: () => readAutomations(unitId),
      }),
    done: 'automation_deleted',
    failed: 'automation_delete_error',
  })

interface AutomationRequest<Variables, Reply> {
  /** In the console. */
  name: string
  request: (variables: Variables) => Promise<Reply>
  done: keyof typeof common.english
  failed: keyof typeof common.english
}

/** What becomes of a request is told to the resident here. */
function useAutomationMutation<Variables, Reply>(
  unitId: Id,
  { name, request, done, failed }: AutomationRequest<Variables, Reply>,
) {
  const client = useQueryClient()
  const showSuccess = useSuccessBanner()
  const { showError, withdrawError } = useRetryErrorBanner()
  return useMutation({
    mutationFn: request,
    onMutate: () => withdrawError(),
    onSuccess: () => showSuccess(common.localeStrings[done]),
    onError: (error) => {
      console.warn(`[${name}] ${error}`)
      showError(common.localeStrings[failed])
    },
    // After a failure, too: the reply may have got lost, not the change.
    onSettled: () => void client.invalidateQueries({ queryKey: automationKeys.list(unitId) }),
  })
}
