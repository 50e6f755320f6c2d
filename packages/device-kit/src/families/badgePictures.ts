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

/** The same for every kind; they come first. */
export const commonPictures: Pictures = {
  unknown: common.DeviceBadgeUnknown,
  offline: common.DeviceBadgeOffline,
  online: common.DeviceBadgeOnline,
  error: common.DeviceBadgeInvalid,
  occupied: common.DeviceBadgeNoAccess,
  tampered: common.DeviceBadgeTampered,
}

const otherPictures: Record<Exclude<DeviceBadgeKind, DeviceFamilyKind>, Pictures> = {
  common: {},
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

const isOther = (kind: DeviceBadgeKind): kind is keyof typeof otherPictures => kind in otherPictures

/** The pictures of a kind's own statuses. */
export const getPictures = (kind: DeviceBadgeKind) =>
  isOther(kind) ? otherPictures[kind] : deviceFamilies[kind].pictures
