export { ServiceRequestsList } from './ServiceRequestsList'
