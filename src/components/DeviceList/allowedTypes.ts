import type { DeviceUIType } from '@habitra/device-kit'
import { outcomeKinds, outcomeTypes } from '../../utils/deviceOutcomes'

/** Kinds of devices whose changes can set something off: those that can be set, and two that only tell. */
export const standardAllowedTypes: readonly DeviceUIType[] = [...outcomeKinds, 'motionSensor', 'contactSensor']

/** Types, as the platform names them, of devices that can be set by something. */
export const standardAllowedOutcomeTypes = outcomeTypes
