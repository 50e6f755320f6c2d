export { DeviceList as default, EmptyDeviceList } from './DeviceList'
export { standardAllowedOutcomeTypes, standardAllowedTypes } from './allowedTypes'
