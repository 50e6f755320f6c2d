import { useQueryRefresh } from '@habitra/hooks'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useUpdateResidentNotificationsMutation } from '../../hooks/residentNotifications'
import { useBriefBanner } from '../../utils/banners'
import { getServiceRequestQueryKey, listServiceRequestsQueryKey } from '../ServiceRequests'
import { getWorkOrders, updateWorkOrder, type OneWorkOrder, type WorkOrderAnswer, type WorkOrderFilter } from './api'
import { localeStrings } from './strings'

export const getWorkOrderQueryKey = (unitId: number | undefined) => ['work-orders', { unitId }] as const

export function useGetWorkOrders({ unitId, completed, automatedType }: Omit<WorkOrderFilter, 'page' | 'limit'>) {
  const query = useQuery({
    queryKey: getWorkOrderQueryKey(unitId),
    queryFn: () => getWorkOrders({ unitId, completed, automatedType }),
    enabled: Boolean(unitId),
  })
  return { ...query, ...useQueryRefresh(query) }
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
  const queryKey = getWorkOrderQueryKey(unitId)
  // The leak's service request follows the answer.
  const changed = [queryKey, listServiceRequestsQueryKey({ unitId }), getServiceRequestQueryKey({ unitId })]
  return useMutation({
    mutationKey: queryKey,
    mutationFn: (answer: WorkOrderAnswer) => updateWorkOrder(workOrder, answer),
    onSuccess: () => {
      if (notificationId !== undefined) markRead({ ids: [notificationId] })
      for (const key of changed) void client.invalidateQueries({ queryKey: key })
    },
    onError: (error) => {
      console.warn(`[useUpdateWorkOrder] ${error}`)
      showMessage({ color: 'error', text: localeStrings.update_failed, duration: 3000 })
    },
  })
}
