export { useAllDevices } from './useAllDevices'
