import type { DeviceAttribute, DeviceRecord } from '@habitra/device-kit'
import type { DeviceAttributeValues } from './values'

/**
 * The device as an outcome leaves it, for a picker to show: without name and battery, and free to be set even while the
 * device itself is offline or in away mode.
 */
export const toOutcomeDevice = (device: DeviceRecord, values: DeviceAttributeValues): DeviceRecord => ({
  ...device,
  name: '',
  attributes: mapAttributeValuesToAttributes(values, device.attributes ?? []),
  online: true,
  paused: false,
  battery_powered: false,
})

/** A thermostat also gets the operating state that its badge shows for the mode. */
export function mapAttributeValuesToAttributes(
  values: DeviceAttributeValues,
  attributes: readonly DeviceAttribute[],
): DeviceAttribute[] {
  const changed = attributes.map((attribute) => {
    const { name } = attribute
    if (name in values) return { ...attribute, last_read_state: String(values[name]), last_read_state_changed_at: '' }
    return choices.includes(name) ? { ...attribute, last_read_state: null } : attribute
  })
  if (!values.mode) return changed
  const operatingState: DeviceAttribute = {
    id: 1,
    remote_id: '',
    name: 'operating_state',
    last_read_state: operatingStates[String(values.mode)] ?? 'off',
    last_read_state_changed_at: '',
    pending_state: null,
    pending_state_requested_at: null,
  }
  return [...new Map([...changed, operatingState].map((attribute) => [attribute.name, attribute])).values()]
}

/** What the outcome leaves as it is counts as not chosen. A setpoint begins where the device has it. */
const choices = ['mode', 'fan_mode']

const operatingStates: Record<string, string | undefined> = { auto: 'autoIdle', cool: 'cooling', heat: 'heating' }
