export { getFollowedDevice } from './followedUnit'
export { useGoneDevices, useUnitDevice, useUnitDevicesQuery, type UnitDevicesOptions } from './queries'
export { useAreReadingsCurrent } from './useAreReadingsCurrent'
export { useGetDevicePauseState } from './useGetDevicePauseState'
