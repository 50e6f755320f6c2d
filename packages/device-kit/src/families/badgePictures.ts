import * as alarm from '../components/pictures/alarm'
import * as cameras from '../components/pictures/cameras'
import * as common from '../components/pictures/common'
import type { BadgePicture } from '../components/pictures/createPicture'
import * as sensors from '../components/pictures/sensors'
import type { DeviceStatus } from '../utils/status'
import { deviceFamilies, type DeviceFamilyKind } from './families'

/** What a badge can stand for: a device, the alarm system, or a camera of the unit. */
export type DeviceBadgeKind =
  DeviceFamilyKind | 'common' | 'alarm' | 'ringDoorbell' | 'ringStickUp' | 'ringFloodlight' | 'ringSpotlight'

type Pictures = Partial<Record<DeviceStatus, BadgePicture>>

const familyPictures = Object.fromEntries(
  Object.entries(deviceFamilies).map(([kind, { pictures }]) => [kind, pictures]),
) as Record<DeviceFamilyKind, Pictures>

/** The pictures of each kind's own statuses. The common ones look the same for every kind, and come first. */
export const badgePictures: Record<DeviceBadgeKind, Pictures> = {
  common: {
    unknown: common.DeviceBadgeUnknown,
    offline: common.DeviceBadgeOffline,
    online: common.DeviceBadgeOnline,
    error: common.DeviceBadgeInvalid,
    occupied: common.DeviceBadgeNoAccess,
    tampered: common.DeviceBadgeTampered,
  },
  ...familyPictures,
  alarm: {
    armed: alarm.DeviceBadgeAlarmArmed,
    disarmed: alarm.DeviceBadgeAlarmDisarmed,
    triggered: alarm.DeviceBadgeAlarmTriggered,
  },
  ringDoorbell: {
    idle: cameras.DeviceBadgeRingDoorbellIdle,
    motion: sensors.DeviceBadgeRingDoorbellMotion,
    ringing: cameras.DeviceBadgeRingDoorbellRinging,
  },
  ringStickUp: { idle: cameras.DeviceBadgeRingStickUpIdle, motion: sensors.DeviceBadgeRingStickUpMotion },
  ringFloodlight: { idle: cameras.DeviceBadgeRingFloodlightIdle, motion: sensors.DeviceBadgeRingFloodlightMotion },
  ringSpotlight: { idle: cameras.DeviceBadgeRingSpotlightIdle, motion: sensors.DeviceBadgeRingSpotlightMotion },
}
