export { canTroubleshootDevice, canTroubleshootHub, findKind, isBatteryLow } from './devices'
export { getBoxSyncedHubName, getDeviceFriendlyModel, getHubFullName } from './names'
export {
  getHubPostBoxSyncScreen,
  getHubPostRebootScreen,
  getInitialTroubleshootScreen,
  getLockStatusTestNextScreen,
} from './screens'
export { getHubRebootProgressType, getPercentWaited, type HubRebootProgressType } from './wait'
