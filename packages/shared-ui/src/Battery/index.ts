export { Battery, type BatteryProps } from './Battery'
