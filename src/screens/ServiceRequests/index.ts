export { useListServiceRequestsQuery } from './queries'
export type { ServiceRequestRecord } from './records'
