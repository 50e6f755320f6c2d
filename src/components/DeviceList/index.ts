export { DeviceList as default } from './DeviceList'
export { standardAllowedOutcomeTypes, standardAllowedTypes } from './allowedTypes'
