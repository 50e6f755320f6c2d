export { DeviceCards } from './DeviceCards'
export * from './DeviceControls'
export { DeviceThermostatControls } from './DeviceThermostatControls'
