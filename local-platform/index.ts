export { putLockFirst } from './putLockFirst'
export { currentCode } from './oneTimeCode'
export { startPlatform, type Platform } from './platform'
export { invitations, residents, units } from './seed/accounts'
