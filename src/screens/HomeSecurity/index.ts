export type { SecuritySystemRecord, SecuritySystemStatus } from './api'
export { getSecuritySystemQueryKey, useSecuritySystem } from './queries'
