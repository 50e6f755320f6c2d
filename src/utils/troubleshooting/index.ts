export {
  canTroubleshootDevice,
  canTroubleshootHub,
  findKind,
  HONEYWELL_THERMOSTAT,
  isBatteryLow,
  isYaleLock,
} from './devices'
export {
  getHubPostBoxSyncScreen,
  getHubPostRebootScreen,
  getInitialTroubleshootScreen,
  getLockStatusTestNextScreen,
} from './screens'
