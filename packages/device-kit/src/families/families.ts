import type { ChipProps } from '@habitra/shared-ui'
import type { BadgePicture } from '../components/pictures/createPicture'
import * as dimmer from '../components/pictures/dimmer'
import * as flowSensor from '../components/pictures/flowSensor'
import * as garageDoor from '../components/pictures/garageDoor'
import * as lock from '../components/pictures/lock'
import * as sensors from '../components/pictures/sensors'
import * as shades from '../components/pictures/shades'
import * as lightSwitch from '../components/pictures/switch'
import type { DeviceState } from '../hooks/deviceReducer'
import * as commands from '../utils/commands'
import type { DeviceUIType } from '../utils/deviceType'
import type { DeviceAttributeUpdate } from '../utils/records'
import * as converters from '../utils/status'
import type { DeviceKindStatus, DeviceStatus, DeviceStatusConverter } from '../utils/status'
import { turnValve } from './turnValve'

/** The kinds whose cards are alike. A thermostat's has readings, modes and setpoints of its own. */
export type DeviceFamilyKind = Exclude<DeviceUIType, 'thermostat'>

type ByStatus<Value> = Partial<Record<DeviceStatus, Value>>

/** What a command sends; a function is asked when the command is handled. */
type Command = DeviceAttributeUpdate[] | ((state: DeviceState, isReadingCurrent: boolean) => DeviceAttributeUpdate[])

type LevelEnd = { action: string; status?: DeviceStatus }

type LevelEnds = { none: Required<LevelEnd> & { pending: string }; all: LevelEnd }

type DeviceFamily = {
  attributesToStatus: DeviceStatusConverter
  /** Of its own statuses. The common ones look the same for every kind. */
  pictures: ByStatus<BadgePicture>
  /**
   * Of a kind whose attribute `level` goes from 0 to 100, in place of commands. The ends of the scale: the command that
   * leads there, the word for being there and the text on the way down.
   */
  level?: LevelEnds
  /** Where the status chip is not in the primary colour. */
  colors?: ByStatus<ChipProps['color']>
  /** In the order of their buttons, each under the name of its text. */
  commands?: Record<string, Command>
  /** The text while a command is on its way, by the status that it leads to. */
  pending?: ByStatus<string>
  /** Away mode keeps the other kinds from taking commands. */
  worksWhilePaused?: boolean
}

const families = {
  contactSensor: {
    attributesToStatus: converters.deviceContactSensorAttributesToStatus,
    pictures: {
      contact: sensors.DeviceBadgeContactSensorContact,
      noContact: sensors.DeviceBadgeContactSensorNoContact,
    },
    colors: { noContact: 'warning' },
  },
  dimmer: {
    attributesToStatus: converters.deviceDimmerAttributesToStatus,
    pictures: { on: dimmer.DeviceBadgeDimmerOn, off: dimmer.DeviceBadgeDimmerOff },
    level: { none: { action: 'off', status: 'off', pending: 'turningOff' }, all: { action: 'on', status: 'on' } },
  },
  flowSensor: {
    attributesToStatus: converters.deviceFlowSensorAttributesToStatus,
    pictures: {
      leakClosed: flowSensor.DeviceBadgeFlowSensorLeakClosed,
      leakOpen: flowSensor.DeviceBadgeFlowSensorLeakOpen,
      noLeakClosed: flowSensor.DeviceBadgeFlowSensorNoLeakClosed,
      noLeakOpen: flowSensor.DeviceBadgeFlowSensorNoLeakOpen,
    },
    colors: { leakOpen: 'error', leakClosed: 'warning' },
    commands: { open: turnValve('open'), close: turnValve('closed') },
    pending: { leakOpen: 'opening', noLeakOpen: 'opening', leakClosed: 'closing', noLeakClosed: 'closing' },
  },
  garageDoor: {
    attributesToStatus: converters.deviceGarageDoorAttributesToStatus,
    pictures: { open: garageDoor.DeviceBadgeGarageDoorOpened, closed: garageDoor.DeviceBadgeGarageDoorClosed },
    commands: {
      close: commands.deviceGarageDoorStatusToAttributes('closed'),
      open: commands.deviceGarageDoorStatusToAttributes('open'),
    },
    pending: { closed: 'closing', open: 'opening' },
    worksWhilePaused: true,
  },
  leakSensor: {
    attributesToStatus: converters.deviceLeakSensorAttributesToStatus,
    pictures: { leak: sensors.DeviceBadgeLeakSensorLeak, noLeak: sensors.DeviceBadgeLeakSensorNoLeak },
    colors: { leak: 'error' },
  },
  lock: {
    attributesToStatus: converters.deviceLockAttributesToStatus,
    pictures: {
      locked: lock.DeviceBadgeLockLocked,
      unlocked: lock.DeviceBadgeLockUnlocked,
      jammed: lock.DeviceBadgeLockJammed,
    },
    colors: { jammed: 'error' },
    commands: {
      lock: commands.deviceLockStatusToAttributes('locked'),
      unlock: commands.deviceLockStatusToAttributes('unlocked'),
    },
    pending: { locked: 'locking', unlocked: 'unlocking' },
  },
  motionSensor: {
    attributesToStatus: converters.deviceMotionSensorAttributesToStatus,
    pictures: { motion: sensors.DeviceBadgeMotionSensorMotion, noMotion: sensors.DeviceBadgeMotionSensorNoMotion },
    colors: { motion: 'info' },
  },
  repeater: {
    attributesToStatus: converters.deviceRepeaterAttributesToStatus,
    pictures: { alert: sensors.DeviceBadgeRepeaterAlert, noAlert: sensors.DeviceBadgeRepeaterNoAlert },
    colors: { alert: 'error' },
  },
  shades: {
    attributesToStatus: converters.deviceShadesAttributesToStatus,
    pictures: {
      closed: shades.DeviceBadgeShadesClosed,
      open25: shades.DeviceBadgeShadesOpened25,
      open50: shades.DeviceBadgeShadesOpened50,
      open75: shades.DeviceBadgeShadesOpened75,
      open100: shades.DeviceBadgeShadesOpened,
    },
    level: { none: { action: 'close', status: 'closed', pending: 'closing' }, all: { action: 'open' } },
  },
  siren: {
    attributesToStatus: converters.deviceSirenAttributesToStatus,
    pictures: { on: sensors.DeviceBadgeSirenOn, off: sensors.DeviceBadgeSirenOff },
    colors: { on: 'error' },
  },
  switch: {
    attributesToStatus: converters.deviceSwitchAttributesToStatus,
    pictures: { on: lightSwitch.DeviceBadgeSwitchOn, off: lightSwitch.DeviceBadgeSwitchOff },
    commands: {
      off: commands.deviceSwitchStatusToAttributes('off'),
      on: commands.deviceSwitchStatusToAttributes('on'),
    },
    pending: { on: 'turningOn', off: 'turningOff' },
  },
} satisfies {
  [Kind in DeviceFamilyKind]: DeviceFamily & { pictures: Record<DeviceKindStatus[Kind], BadgePicture> }
}

export const deviceFamilies: Record<DeviceFamilyKind, DeviceFamily> = families

export type DeviceLevelKind = {
  [Kind in DeviceFamilyKind]: (typeof families)[Kind] extends { level: object } ? Kind : never
}[DeviceFamilyKind]

export const getLevelEnds = (kind: DeviceLevelKind): LevelEnds => families[kind].level

export const isDeviceLevelKind = (kind: DeviceFamilyKind): kind is DeviceLevelKind =>
  Boolean(deviceFamilies[kind].level)
