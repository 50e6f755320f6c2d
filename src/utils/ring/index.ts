export {
  endLiveViewSession,
  getIceServers,
  getRingDevice,
  getRingDeviceActivity,
  getRingDevices,
  getRingRecording,
  initiateLiveViewSession,
} from './api'
export {
  coalesceRingDevices,
  filterAndOrder,
  findRingDeviceType,
  isRingDevice,
  labelRingDevice,
  labelRingDevices,
  orderRingDevices,
} from './devices'
export type { IceServer, RingDevice, RingDeviceActivity, RingDevicesReply, RingDeviceType, RingRecord } from './types'
