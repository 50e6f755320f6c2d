export { arrangeDashboard } from './arrangeDashboard'
export { currentCode } from './oneTimeCode'
export { startPlatform, type Platform } from './platform'
export { invitations, residents, units } from './seed/accounts'
