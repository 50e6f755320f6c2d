export { ThermostatSign } from './ThermostatSign'
