export { DeviceThermostatSetpointControl } from './compact/DeviceThermostatSetpointControl'
