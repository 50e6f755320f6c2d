export { useAllDevices, type AnyDevice } from './useAllDevices'
