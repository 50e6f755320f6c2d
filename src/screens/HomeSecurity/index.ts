export type { SecuritySystemRecord, SecuritySystemStatus } from './api'
export { useSecuritySystem } from './queries'
