import type { PaginatedResponse } from '@habitra/hooks'
import { anyAnswer, api, apiPath } from '../../utils/http'

interface InUnit {
  unitId?: number
}

export interface OneWorkOrder extends InUnit {
  /** Notifications and links bring it as a text. */
  workOrderId?: number | string
}

/** What the resident says about a leak, for which maintenance has got a work order. */
export interface WorkOrderAnswer {
  false_alarm: boolean
  comments?: string
}

export interface WorkOrderFilter extends InUnit {
  page?: number
  limit?: number
  completed?: boolean
  automatedType?: string
}

export async function getWorkOrders({ unitId, page = 1, limit = 100, completed, automatedType }: WorkOrderFilter) {
  const params = { page, limit, completed, automated_type: automatedType }
  return api.get<PaginatedResponse<WorkOrderAnswer & { id: number }>>(apiPath`/v1/units/${unitId}/work-orders`, {
    params,
  })
}

/** Throws without a request when the id is none: it may come from a link that anybody has written. */
export async function updateWorkOrder({ unitId, workOrderId }: OneWorkOrder, answer: WorkOrderAnswer) {
  if (!/^\d+$/.test(String(workOrderId))) throw new Error('No work order to answer')
  return api.patch(apiPath`/v1/units/${unitId}/work-orders/${workOrderId}`, answer, anyAnswer)
}
