import { getDeviceAttribute, getUiControlOption } from '../utils/attributes'
import type { DeviceAttribute, DeviceAttributeUpdate, DeviceUiControlOption } from '../utils/records'

export type DeviceAttributeValueUpdate = {
  attributeName: string
  /** The new state. Without it "increment" and "decrement" step the state that is asked for or read. */
  value?: string
  /** Beside a `value` it only describes the command ("on", "open"). */
  type?: string
  byAmount?: number
}

type Attributes = readonly DeviceAttribute[] | null | undefined
type Desired = readonly DeviceAttributeUpdate[] | undefined
type Options = readonly DeviceUiControlOption[] | undefined

/** The next desired list. Throws for an attribute that the device lacks or that has never been read. */
export function updateDesiredAttributeValue(
  update: DeviceAttributeValueUpdate,
  attributes: Attributes,
  desired: Desired = [],
  options?: Options,
): DeviceAttributeUpdate[] {
  const name = update.attributeName
  // The first step starts from the reading, further ones from what is already asked for.
  const pending = desired.find((entry) => entry.name === name)
  const current = pending ?? { name, state: lastReadState(name, attributes) }
  const changed = transformUpdate({ name, state: nextState(update, current.state) }, attributes, desired, options)
  return [...desired, ...(pending ? [] : [current])].flatMap((entry) => {
    if (entry.name === name) return changed
    return desiredAttributeExists(entry.name, changed) ? [] : [entry]
  })
}

function lastReadState(name: string, attributes: Attributes) {
  const attribute = attributes?.find((candidate) => candidate.name === name)
  if (!attribute) throw new Error('Attribute must currently exist on device')
  if (attribute.last_read_state === null) throw new Error('Attribute last_read_state cannot currently be null')
  return attribute.last_read_state
}

function nextState({ value, type, byAmount = 1 }: DeviceAttributeValueUpdate, state: string) {
  if (value !== undefined) return value
  if (type === 'increment') return String(Number(state) + byAmount)
  return type === 'decrement' ? String(Number(state) - byAmount) : state
}

export const desiredAttributeExists = (name: string, desired: Desired) =>
  desired?.some((entry) => entry.name === name) ?? false

/**
 * Keeps a thermostat's setpoints within the device's limits and apart. The other one moves along only if it has to: sent
 * unchanged it would undo what somebody else has just set.
 */
export function transformUpdate(
  update: DeviceAttributeUpdate,
  attributes: Attributes,
  desired: Desired,
  options: Options,
): DeviceAttributeUpdate[] {
  if (!isThermostatSetpointUpdate(update)) return [update]

  const setpoint = (name: string) =>
    Number(desired?.find((entry) => entry.name === name)?.state ?? getDeviceAttribute(name, attributes)) || undefined
  const cooling = (value: number) => ({
    name: 'cooling_setpoint',
    state: String(thermostatMinCoolGuard(value, options)),
  })
  const heating = (value: number) => ({
    name: 'heating_setpoint',
    state: String(thermostatMaxHeatGuard(value, options)),
  })
  const apart = getThermostatSeparationDelta(options)

  if (update.name === 'cooling_setpoint') {
    const cool = cooling(Number(update.state))
    const highest = Number(cool.state) - apart
    return (setpoint('heating_setpoint') ?? -Infinity) > highest ? [cool, heating(highest)] : [cool]
  }
  const heat = heating(Number(update.state))
  const lowest = Number(heat.state) + apart
  return (setpoint('cooling_setpoint') ?? Infinity) < lowest ? [heat, cooling(lowest)] : [heat]
}

export const isThermostatSetpointUpdate = ({ name }: DeviceAttributeUpdate) =>
  name === 'cooling_setpoint' || name === 'heating_setpoint'

const getThermostatSeparationDelta = (options: Options) => getLimit('auto_differential', options, 3)
/** A community without a limit may send 0. */
const getThermostatMinCoolSetpoint = (options: Options) => getLimit('min_cool_setpoint', options, 50) || 50
const getThermostatMaxHeatSetpoint = (options: Options) => getLimit('max_heat_setpoint', options, 90) || 90

function getLimit(name: string, options: Options, fallback: number) {
  const limit = Number(getUiControlOption(name, options) ?? fallback)
  return Number.isNaN(limit) ? fallback : limit
}

const thermostatMinCoolGuard = (value: number, options: Options) =>
  Math.max(value, getThermostatMinCoolSetpoint(options))
const thermostatMaxHeatGuard = (value: number, options: Options) =>
  Math.min(value, getThermostatMaxHeatSetpoint(options))
