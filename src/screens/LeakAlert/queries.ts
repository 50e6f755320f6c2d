import { useQueryRefresh } from '@habitra/hooks'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useUpdateResidentNotificationsMutation } from '../../hooks/residentNotifications'
import { useBriefBanner } from '../../utils/banners'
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
  const queryKey = getWorkOrderQueryKey(workOrder.unitId)
  return useMutation({
    mutationKey: queryKey,
    mutationFn: (answer: WorkOrderAnswer) => updateWorkOrder(workOrder, answer),
    onSuccess: () => {
      if (notificationId !== undefined) markRead({ ids: [notificationId] })
      void client.invalidateQueries({ queryKey })
    },
    onError: (error) => {
      console.warn(`[useUpdateWorkOrder] ${error}`)
      showMessage({ color: 'error', text: localeStrings.update_failed, duration: 3000 })
    },
  })
}
