export { DeviceOutcomePicker } from './DeviceOutcomePicker'
