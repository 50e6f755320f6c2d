export { getAppVersion, pauseAutomations, transformActivityRecord, unitsApi, type ActivityFilters } from './api'
export { appVersionsKey, useAppVersions } from './appVersions'
export {
  getStoredUnitId,
  getUnitInfo,
  setCurrentUnit,
  setUnitInformation,
  toUnitInfo,
  unitCell,
  unitInfoQuery,
  unitInfoQueryKey,
  useUnitInfo,
} from './currentUnit'
export type {
  AppVersions,
  CommunityWifiRecord,
  DeviceActivityEntry,
  UnitBranding,
  UnitDetail,
  UnitGroup,
  UnitInfo,
  UnitListEntry,
} from './types'
