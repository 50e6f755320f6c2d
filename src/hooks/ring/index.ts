export { ringKeys, useRingActivityRecording, useRingDevice, useRingDeviceActivity, useRingDevices } from './queries'
