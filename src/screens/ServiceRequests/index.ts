export { getServiceRequestActivity } from './activity'
export { getServiceRequestQueryKey, listServiceRequestsQueryKey, useListServiceRequestsQuery } from './queries'
export type { ServiceRequestRecord } from './records'
