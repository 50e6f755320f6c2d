import { extendResult, useQueryRefresh } from '@habitra/hooks'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useUpdateResidentNotificationsMutation } from '../../hooks/residentNotifications'
import { useBriefBanner } from '../../utils/banners'
import { changeSurely, describeOutcome } from '../../utils/sureWrites'
import { getServiceRequestQueryKey, listServiceRequestsQueryKey } from '../ServiceRequests'
import { getWorkOrders, updateWorkOrder, type OneWorkOrder, type WorkOrderAnswer, type WorkOrderFilter } from './api'
import { localeStrings } from './strings'

export const getWorkOrderQueryKey = (unitId: number | undefined) => ['work-orders', { unitId }] as const

/** The same for an alert and for a link: one brings the id as a text, the other as a number. */
export const getAnswerKey = ({ unitId, workOrderId }: OneWorkOrder) =>
  ['answered-leak', { unitId, workOrderId: String(workOrderId) }] as const

export function useGetWorkOrders({ unitId, completed, automatedType }: Omit<WorkOrderFilter, 'page' | 'limit'>) {
  const query = useQuery({
    queryKey: getWorkOrderQueryKey(unitId),
    queryFn: () => getWorkOrders({ unitId, completed, automatedType }),
    enabled: Boolean(unitId),
  })
  return extendResult(query, useQueryRefresh(query))
}

interface AnsweredWorkOrder extends OneWorkOrder {
  /** It counts as read once the leak has been answered. */
  notificationId?: number
}

/** Answers a leak. A failure shows a banner. */
export function useUpdateWorkOrder({ notificationId, ...workOrder }: AnsweredWorkOrder) {
  const client = useQueryClient()
  const showMessage = useBriefBanner()
  const { mutate: markRead } = useUpdateResidentNotificationsMutation()
  const { unitId } = workOrder
  // The leak's service request follows the answer.
  const changed = [
    getWorkOrderQueryKey(unitId),
    listServiceRequestsQueryKey({ unitId }),
    getServiceRequestQueryKey({ unitId }),
  ]
  return useMutation({
    mutationKey: getAnswerKey(workOrder),
    mutationFn: (answer: WorkOrderAnswer) =>
      changeSurely({
        change: () => updateWorkOrder(workOrder, answer),
        id: Number(workOrder.workOrderId),
        isChanged: ({ false_alarm, comments }) =>
          false_alarm === answer.false_alarm && (comments ?? '') === (answer.comments ?? ''),
        readAll: async () => (await getWorkOrders({ unitId })).records,
      }),
    onSuccess: () => {
      if (notificationId !== undefined) markRead({ ids: [notificationId] })
      for (const key of changed) void client.invalidateQueries({ queryKey: key })
    },
    onError: (error) => {
      console.warn(`[useUpdateWorkOrder] ${error}`)
      showMessage({ color: 'error', text: describeOutcome(error, localeStrings.update_failed), duration: 3000 })
    },
  })
}
