import type { DeviceAttribute } from '@habitra/device-kit'

/** States of a device by the names of its attributes, as an editor holds them. */
export type DeviceAttributeValues = Record<string, boolean | number | string>

/** An outcome as an editor holds it, or as the attributes of a device that is in it. */
export type DeviceOutcome = DeviceAttributeValues | readonly DeviceAttribute[]

const isList = (outcome: DeviceOutcome): outcome is readonly DeviceAttribute[] => Array.isArray(outcome)

/** Attributes that were never read have no value. */
export function toAttributeValues(outcome: DeviceOutcome): DeviceAttributeValues {
  if (!isList(outcome)) return outcome
  return Object.fromEntries(
    outcome.flatMap(({ name, last_read_state: state }) => (state === null ? [] : [[name, state]])),
  )
}
