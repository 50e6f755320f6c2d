import type { DeviceUIType } from '@habitra/device-kit'

/** Kinds of devices whose changes can set something off. */
export const standardAllowedTypes: readonly DeviceUIType[] = [
  'switch',
  'dimmer',
  'thermostat',
  'lock',
  'shades',
  'garageDoor',
  'motionSensor',
  'contactSensor',
]

/** Types, as the platform names them, of devices that can be set by something. */
export const standardAllowedOutcomeTypes: readonly string[] = [
  'switch_binary',
  'switch_multilevel',
  'thermostat',
  'entry_control',
  'shade_control',
  'garage_door_controller',
]
