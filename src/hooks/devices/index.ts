export { doubtReadings, getFollowedDevice } from './followedUnit'
export { useEditedDevice, useGoneDevices, useUnitDevice, useUnitDevicesQuery, type UnitDevicesOptions } from './queries'
export { useAreReadingsCurrent } from './useAreReadingsCurrent'
export { useGetDevicePauseState } from './useGetDevicePauseState'
