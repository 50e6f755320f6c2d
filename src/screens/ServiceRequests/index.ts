export { getServiceRequestActivity } from './activity'
export { useListServiceRequestsQuery } from './queries'
export type { ServiceRequestRecord } from './records'
