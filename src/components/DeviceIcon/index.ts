export { DeviceIcon } from './DeviceIcon'
export { RingDeviceIcon } from './RingDeviceIcon'
