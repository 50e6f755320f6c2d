export * from './converters'
export { DeviceThermostatBadge, DeviceThermostatBadgeStatic } from './DeviceThermostatBadge'
export { DeviceThermostatCard } from './DeviceThermostatCard'
export { SetpointText, unknownSetpoint } from './SetpointText'
export { useDeviceThermostatState } from './useDeviceThermostatState'
export {
  useThermostat,
  type AwayMode,
  type DeviceThermostatArguments,
  type SetpointStep,
  type Thermostat,
} from './useThermostat'
export { useThermostatActions } from './useThermostatActions'
