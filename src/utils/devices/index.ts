export { getDevices, getUnitDevices } from './api'
export {
  deviceAttributeToApiAttribute,
  filterAttributeMatches,
  getApiDeviceAttribute,
  removeDuplicateAttributesAndSortForUpdate,
  removeExtraSetpointsForUpdate,
} from './attributes'
export { DEVICE_GROUP_TYPES, devicesAndGroupsFlatMap, isDeviceGroup, splitDevicesAndGroups } from './deviceGroups'
export { filterDevicesById } from './filterDevicesById'
export { listByName } from './listByName'
export { devicesQueryKey, getUnitDevicesQueryKey } from './queryKeys'
export { transformDevice, transformDevicesResponse } from './transformDevice'
export type { ApiDevice, ApiDeviceAttribute } from './types'
export { getUiControlOptionValue, getUiControlOptionValues } from './uiControlOptions'
export { getSending, getUnansweredAttributes, letSceneFollow, updateDevice } from './updateDevice'
