import {
  deviceContactSensorAttributesToStatus,
  deviceFlowSensorAttributesToStatus,
  deviceLeakSensorAttributesToStatus,
  deviceMotionSensorAttributesToStatus,
  type DeviceStatusConverter,
} from '@habitra/device-kit'

/** What a sensor says, by its kind. The words have their texts in {@link deviceStatusToHumanReadableStatus}. */
export const deviceStatusGetters = {
  contact: deviceContactSensorAttributesToStatus,
  leak: deviceLeakSensorAttributesToStatus,
  motion: deviceMotionSensorAttributesToStatus,
  flow: deviceFlowSensorAttributesToStatus,
  default: () => 'unknown',
} satisfies Record<string, DeviceStatusConverter>

/** Shown in both languages as they stand. */
export const deviceStatusToHumanReadableStatus: Record<string, string | undefined> = {
  noLeak: 'No Leak',
  leak: 'Leak',
  contact: 'Contact',
  noContact: 'No Contact',
  motion: 'Motion',
  noMotion: 'No Motion',
  error: 'Error',
  loading: 'Loading',
  occupied: 'Occupied',
  noLeakOpen: 'No Leak, Open',
  leakOpen: 'Leak, Open',
  noLeakClosed: 'No Leak, Closed',
  leakClosed: 'Leak, Closed',
  offline: 'Offline',
  unknown: 'Unknown',
  paused: 'Paused',
}
