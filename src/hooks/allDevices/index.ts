export { useAllDevices } from './useAllDevices'
export { useGetDevice, useGetDeviceFn } from './useGetDevice'
