export { DeviceReportsStack } from './DeviceReportsStack'
