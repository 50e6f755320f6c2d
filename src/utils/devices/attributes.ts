import { unusedSetpoints, type DeviceAttribute, type DeviceAttributeUpdate } from '@habitra/device-kit'
import type { ApiDeviceAttribute } from './types'

/** An attribute in both of its forms at once, as {@link filterAttributeMatches} compares it. */
type ComparableAttribute = DeviceAttribute & { state: string }

/** The last entry for each name counts, and the mode goes first: devices judge setpoints by the mode they are in. */
export function removeDuplicateAttributesAndSortForUpdate(attributes: DeviceAttributeUpdate[]) {
  const latest = attributes.filter(
    ({ name }, index) => !attributes.slice(index + 1).some((later) => later.name === name),
  )
  const isMode = ({ name }: DeviceAttributeUpdate) => name === 'mode'
  return [...latest.filter(isMode), ...latest.filter((update) => !isMode(update))]
}

/** Of a door, a garage or a water valve: must happen only while somebody stands there. */
export const opens = ({ name, state }: DeviceAttributeUpdate) =>
  (name === 'locked' && state === 'false') || (name === 'open' && state === 'true')

const setpoints = ['cooling_setpoint', 'heating_setpoint']

/**
 * Keeps what a thermostat still has to change, without the setpoint that its mode doesn't use. A single change goes
 * out as it is, so that a resident can repeat it. So does what was `asked` of it before and not answered yet: it may not
 * have heard that.
 */
export function removeExtraSetpointsForUpdate({
  attributes,
  currentAttributes = [],
  asked = [],
}: {
  attributes: DeviceAttributeUpdate[]
  currentAttributes?: DeviceAttribute[]
  asked?: DeviceAttributeUpdate[]
}) {
  if (attributes.length === 1) return attributes

  const without = (unused: string | undefined, updates: DeviceAttributeUpdate[]) =>
    updates.filter(({ name }) => name !== unused)
  const find = <Entry extends { name: string }>(name: string, entries: Entry[]) =>
    entries.find((entry) => entry.name === name)
  const currentMode = find('mode', asked)?.state ?? find('mode', currentAttributes)?.last_read_state ?? ''

  // Both setpoints come from a card that moves them together: the one in use is sent even when it stays.
  const isSetpointPair = attributes.length === 2 && setpoints.every((name) => attributes.some((it) => it.name === name))
  if (isSetpointPair && unusedSetpoints[currentMode]) return without(unusedSetpoints[currentMode], attributes)

  const changed = attributes.filter(
    ({ name, state }) => find(name, asked) || find(name, currentAttributes)?.last_read_state !== state,
  )
  const newMode = find('mode', changed)?.state
  const mode = newMode === 'heat' || newMode === 'cool' || newMode === 'auto' ? newMode : currentMode
  return without(unusedSetpoints[mode], changed)
}

export function deviceAttributeToApiAttribute(attribute: DeviceAttribute): ComparableAttribute {
  const state = String(attribute.last_read_state)
  return { ...attribute, state, last_read_state: state }
}

/** The new values that a device doesn't have yet. Names that it doesn't know are left out. */
export const filterAttributeMatches = ({
  attributes,
  newAttributes,
}: {
  attributes: ComparableAttribute[]
  newAttributes?: DeviceAttributeUpdate[]
}) =>
  newAttributes?.filter(({ name, state }) =>
    attributes.some((it) => it.name === name && it.state !== state && it.last_read_state !== state),
  )

export const getApiDeviceAttribute = (name: string, attributes: ApiDeviceAttribute[]) =>
  attributes.find((attribute) => attribute.name === name)?.state
