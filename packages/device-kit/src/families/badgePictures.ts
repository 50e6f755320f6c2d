import * as alarm from '../components/pictures/alarm'
import * as cameras from '../components/pictures/cameras'
import * as common from '../components/pictures/common'
import type { BadgePicture } from '../components/pictures/createPicture'
import * as dimmer from '../components/pictures/dimmer'
import * as flowSensor from '../components/pictures/flowSensor'
import * as garageDoor from '../components/pictures/garageDoor'
import * as lock from '../components/pictures/lock'
import * as sensors from '../components/pictures/sensors'
import * as shades from '../components/pictures/shades'
import * as lightSwitch from '../components/pictures/switch'
import type { DeviceStatus } from '../utils/status'
import type { DeviceFamilyKind } from './families'

/** What a badge can stand for: a device, the alarm system, or a camera of the unit. */
export type DeviceBadgeKind =
  DeviceFamilyKind | 'common' | 'alarm' | 'ringDoorbell' | 'ringStickUp' | 'ringFloodlight' | 'ringSpotlight'

/** The pictures of each kind's own statuses. The common ones look the same for every kind, and come first. */
export const badgePictures: Record<DeviceBadgeKind, Partial<Record<DeviceStatus, BadgePicture>>> = {
  common: {
    unknown: common.DeviceBadgeUnknown,
    offline: common.DeviceBadgeOffline,
    online: common.DeviceBadgeOnline,
    error: common.DeviceBadgeInvalid,
    occupied: common.DeviceBadgeNoAccess,
    tampered: common.DeviceBadgeTampered,
  },
  contactSensor: {
    contact: sensors.DeviceBadgeContactSensorContact,
    noContact: sensors.DeviceBadgeContactSensorNoContact,
  },
  dimmer: { on: dimmer.DeviceBadgeDimmerOn, off: dimmer.DeviceBadgeDimmerOff },
  flowSensor: {
    leakClosed: flowSensor.DeviceBadgeFlowSensorLeakClosed,
    leakOpen: flowSensor.DeviceBadgeFlowSensorLeakOpen,
    noLeakClosed: flowSensor.DeviceBadgeFlowSensorNoLeakClosed,
    noLeakOpen: flowSensor.DeviceBadgeFlowSensorNoLeakOpen,
  },
  garageDoor: { open: garageDoor.DeviceBadgeGarageDoorOpened, closed: garageDoor.DeviceBadgeGarageDoorClosed },
  leakSensor: { leak: sensors.DeviceBadgeLeakSensorLeak, noLeak: sensors.DeviceBadgeLeakSensorNoLeak },
  lock: {
    locked: lock.DeviceBadgeLockLocked,
    unlocked: lock.DeviceBadgeLockUnlocked,
    jammed: lock.DeviceBadgeLockJammed,
  },
  motionSensor: {
    motion: sensors.DeviceBadgeMotionSensorMotion,
    noMotion: sensors.DeviceBadgeMotionSensorNoMotion,
  },
  repeater: { alert: sensors.DeviceBadgeRepeaterAlert, noAlert: sensors.DeviceBadgeRepeaterNoAlert },
  shades: {
    closed: shades.DeviceBadgeShadesClosed,
    open25: shades.DeviceBadgeShadesOpened25,
    open50: shades.DeviceBadgeShadesOpened50,
    open75: shades.DeviceBadgeShadesOpened75,
    open100: shades.DeviceBadgeShadesOpened,
  },
  siren: { on: sensors.DeviceBadgeSirenOn, off: sensors.DeviceBadgeSirenOff },
  switch: { on: lightSwitch.DeviceBadgeSwitchOn, off: lightSwitch.DeviceBadgeSwitchOff },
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
