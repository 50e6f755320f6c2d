export {
  ringKeys,
  useRingActivityRecording,
  useRingDevice,
  useRingDeviceActivity,
  useRingDevices,
  useShownRingDevices,
} from './queries'
