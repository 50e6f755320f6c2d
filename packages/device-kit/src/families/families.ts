import type { ChipProps } from '@habitra/shared-ui'
import type { DeviceState } from '../hooks/deviceReducer'
import * as commands from '../utils/commands'
import type { DeviceUIType } from '../utils/deviceType'
import type { DeviceAttributeUpdate } from '../utils/records'
import * as converters from '../utils/status'
import type { DeviceStatus, DeviceStatusConverter } from '../utils/status'
import { turnValve } from './turnValve'

/** The kinds whose cards are alike. A thermostat's has readings, modes and setpoints of its own. */
export type DeviceFamilyKind = Exclude<DeviceUIType, 'thermostat'>

type ByStatus<Value> = Partial<Record<DeviceStatus, Value>>

/** What a command sends; a function is asked when the command is handled. */
type Command = DeviceAttributeUpdate[] | ((state: DeviceState, isReadingCurrent: boolean) => DeviceAttributeUpdate[])

type DeviceFamily = {
  attributesToStatus: DeviceStatusConverter
  /** Where the status chip is not in the primary colour. */
  colors?: ByStatus<ChipProps['color']>
  /** In the order of their buttons, each under the name of its text. */
  commands?: Record<string, Command>
  /** The text while a command is on its way, by the status that it leads to. */
  pending?: ByStatus<string>
  /** Away mode keeps the other kinds from taking commands. */
  worksWhilePaused?: boolean
}

export const deviceFamilies: Record<DeviceFamilyKind, DeviceFamily> = {
  contactSensor: {
    attributesToStatus: converters.deviceContactSensorAttributesToStatus,
    colors: { noContact: 'warning' },
  },
  dimmer: {
    attributesToStatus: converters.deviceDimmerAttributesToStatus,
  },
  flowSensor: {
    attributesToStatus: converters.deviceFlowSensorAttributesToStatus,
    colors: { leakOpen: 'error', leakClosed: 'warning' },
    commands: { open: turnValve('open'), close: turnValve('closed') },
    pending: { leakOpen: 'opening', noLeakOpen: 'opening', leakClosed: 'closing', noLeakClosed: 'closing' },
  },
  garageDoor: {
    attributesToStatus: converters.deviceGarageDoorAttributesToStatus,
    commands: {
      close: commands.deviceGarageDoorStatusToAttributes('closed'),
      open: commands.deviceGarageDoorStatusToAttributes('open'),
    },
    pending: { closed: 'closing', open: 'opening' },
    worksWhilePaused: true,
  },
  leakSensor: {
    attributesToStatus: converters.deviceLeakSensorAttributesToStatus,
    colors: { leak: 'error' },
  },
  lock: {
    attributesToStatus: converters.deviceLockAttributesToStatus,
    colors: { jammed: 'error' },
    commands: {
      lock: commands.deviceLockStatusToAttributes('locked'),
      unlock: commands.deviceLockStatusToAttributes('unlocked'),
    },
    pending: { locked: 'locking', unlocked: 'unlocking' },
  },
  motionSensor: {
    attributesToStatus: converters.deviceMotionSensorAttributesToStatus,
    colors: { motion: 'info' },
  },
  repeater: {
    attributesToStatus: converters.deviceRepeaterAttributesToStatus,
    colors: { alert: 'error' },
  },
  shades: {
    attributesToStatus: converters.deviceShadesAttributesToStatus,
  },
  siren: {
    attributesToStatus: converters.deviceSirenAttributesToStatus,
    colors: { on: 'error' },
  },
  switch: {
    attributesToStatus: converters.deviceSwitchAttributesToStatus,
    commands: {
      off: commands.deviceSwitchStatusToAttributes('off'),
      on: commands.deviceSwitchStatusToAttributes('on'),
    },
    pending: { on: 'turningOn', off: 'turningOff' },
  },
}
