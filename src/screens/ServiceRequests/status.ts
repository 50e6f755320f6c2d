import type { StatusBadgeProps } from '@habitra/native-ui'
import type { ServiceRequestStatus } from '../../utils/serviceRequests'
import type { common } from '../../utils/strings'
import type { ServiceRequestRecord } from './records'
import type { english } from './strings'

interface Status {
  color: StatusBadgeProps['status']
  word: keyof typeof common.english
  /** The list of all that stand so. */
  list: keyof typeof english
  /** In analytics. */
  report: string
  /** The resident can write about it and say when the staff may come. */
  isUnderWay: boolean
}

/** All that is said of a request's status. The lists are offered in this order. */
export const statuses: Record<ServiceRequestStatus, Status> = {
  open: { color: 'default', word: 'open_caps', list: 'open_requests', report: 'Open', isUnderWay: true },
  completed: { color: 'success', word: 'closed_caps', list: 'closed_requests', report: 'Closed', isUnderWay: false },
}

export const statusNames = Object.keys(statuses) as ServiceRequestStatus[]

export const getRequestStatus = ({ is_open }: ServiceRequestRecord): ServiceRequestStatus =>
  is_open ? 'open' : 'completed'

export const isUnderWay = (request: ServiceRequestRecord) => statuses[getRequestStatus(request)].isUnderWay
