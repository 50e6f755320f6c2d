import type { DeviceAttribute, DeviceAttributeUpdate, DeviceUiControlOption } from './records'

type Attributes = readonly DeviceAttribute[] | null | undefined

/** What the named attribute reads, given through `transform` if there is one; nothing while it has no reading. */
export function getDeviceAttribute(name: string, attributes: Attributes): string | undefined
export function getDeviceAttribute<Value>(
  name: string,
  attributes: Attributes,
  transform: (state: string) => Value,
): Value | undefined
export function getDeviceAttribute(name: string, attributes: Attributes, transform?: (state: string) => unknown) {
  const state = attributes?.find((attribute) => attribute.name === name)?.last_read_state
  if (!state) return undefined
  return transform ? transform(state) : state
}

/** Whether the device has said nothing new of an attribute. Reporting the state that it had already is news, too. */
export const isSameReading = (first: DeviceAttribute | undefined, second: DeviceAttribute | undefined) =>
  first?.last_read_state === second?.last_read_state &&
  first?.last_read_state_changed_at === second?.last_read_state_changed_at

/** By the mode of a thermostat, which isn't told a setpoint that it has no use for. */
export const unusedSetpoints: Partial<Record<string, string>> = { heat: 'cooling_setpoint', cool: 'heating_setpoint' }

export function getUiControlOption(name: string, options: readonly DeviceUiControlOption[] | null | undefined) {
  const value = options?.find((option) => option.name === name)?.value
  // The platform sends some of these limits as numbers.
  return value === undefined || value === null || value === '' ? undefined : String(value)
}

/** The attributes as they will read once the command has been carried out; it can't give a device new ones. */
export const deviceDesiredAttributesMergeToAttributes = ({
  currentAttributes,
  desiredAttributes,
}: {
  currentAttributes: Attributes
  desiredAttributes: readonly DeviceAttributeUpdate[]
}): DeviceAttribute[] =>
  (currentAttributes ?? []).map((attribute) => {
    const desired = desiredAttributes.find(({ name }) => name === attribute.name)
    return desired ? { ...attribute, last_read_state: desired.state } : { ...attribute }
  })

/** Where the server-state cache keeps a single device. */
export const getDeviceQueryKey = (id: number | string) => ['device', id] as const
