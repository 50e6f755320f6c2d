import { analyticsEvent } from '../../utils/analytics'
import type { ServiceRequestRecord } from './records'
import { getRequestStatus, statuses } from './status'

export function requestViewedEvent(request: ServiceRequestRecord) {
  const { report } = statuses[getRequestStatus(request)]
  return analyticsEvent(
    'service_request_viewed',
    `A user has viewed an ${report} service request.`,
    `service_request_viewed_${report.toLowerCase().replaceAll(' ', '_')}`,
  )
}
