import type { DeviceUIType } from '@habitra/device-kit'
import { outcomeTypes } from '../../utils/deviceOutcomes'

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
export const standardAllowedOutcomeTypes: readonly string[] = outcomeTypes
