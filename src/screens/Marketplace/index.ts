export { Benefits } from './Benefits'
export { Marketplace } from './Marketplace'
