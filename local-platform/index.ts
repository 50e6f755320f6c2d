export { currentCode } from './oneTimeCode'
export { startPlatform, type Platform, type PlatformOptions } from './platform'
export { invitations, residents, units } from './seed/accounts'
