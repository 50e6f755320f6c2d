import { getDeviceAttribute, type DeviceAttributeUpdate, type DeviceRecord } from '@habitra/device-kit'
import { setpointsByMode, type DeviceAttributeValues } from '../../utils/deviceOutcomes'

interface OutcomeMutation {
  /** What the control commands. */
  attributes: readonly DeviceAttributeUpdate[]
  /** The device as the outcome leaves it. */
  device: DeviceRecord
  attributeValues: DeviceAttributeValues
  onChange: (name: string, state: string) => void
}

/**
 * Takes a command for a change of the outcome. Like a real request it resolves to null when nothing comes of it that the
 * control has to wait for.
 */
export async function handleMutateOutcome({ attributes, device, attributeValues, onChange }: OutcomeMutation) {
  const read = (name: string) => getDeviceAttribute(name, device.attributes)
  for (const { name, state } of attributes) {
    if (attributeValues[name] === state) continue
    onChange(name, state)
    if (name !== 'mode') continue
    // An outcome that had no use for a setpoint gets the one that the control shows.
    for (const setpoint of setpointsByMode[state] ?? []) {
      const shown = read(setpoint)
      if (shown && !attributes.some((update) => update.name === setpoint)) onChange(setpoint, shown)
    }
  }
  return attributes.some(({ name, state }) => read(name) !== state) ? undefined : null
}
