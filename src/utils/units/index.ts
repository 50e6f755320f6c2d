export { getDefaultActivityFeedParams, type ActivityFeedParams } from './activityFeed'
export { getAppVersion, pauseAutomations, transformActivityRecord, unitsApi } from './api'
export { appVersionsKey, useAppVersions } from './appVersions'
export {
  getStoredUnitId,
  getUnitInfo,
  isUnitLeft,
  KeptUnitContext,
  setCurrentUnit,
  setUnitInformation,
  toUnitInfo,
  unitCell,
  unitInfoQuery,
  unitInfoQueryKey,
  useIsUnitLeft,
  useUnitId,
  useUnitInfo,
} from './currentUnit'
export { askBeforeLeaving, mayCloseAll } from './leaving'
export type {
  AppVersions,
  CommunityWifiRecord,
  DeviceActivityEntry,
  UnitDetail,
  UnitInfo,
  UnitListEntry,
} from './types'
