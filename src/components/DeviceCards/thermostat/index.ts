export { DeviceThermostatSetpointControl } from './compact/DeviceThermostatSetpointControl'
export { setpointShare } from './Setpoints'
