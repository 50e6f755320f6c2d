import { getDeviceAttribute } from '../utils/attributes'
import type { DeviceAttribute, DeviceAttributeUpdate } from '../utils/records'
import { deviceAttributesToStatus, type DeviceStatus, type DeviceStatusInput } from '../utils/status'

export type ThermostatMode = 'heat' | 'cool' | 'auto' | 'off' | 'emergency_heat'

export type ThermostatFanMode = 'on' | 'auto'

/** As the device reports it; a word of its own passes through unchanged. */
export type ThermostatOperatingState = string

/** Degrees Fahrenheit and per cent, each absent while the device has no such reading. */
export type ThermostatProperties = {
  heatingSetpoint?: number
  coolingSetpoint?: number
  temperature?: number
  humidity?: number
}

type Attributes = readonly DeviceAttribute[] | null | undefined
type Setpoints = Pick<ThermostatProperties, 'heatingSetpoint' | 'coolingSetpoint'>

/** A text that is no number is no reading. */
export function deviceThermostatAttributesToProperties(attributes: Attributes): ThermostatProperties {
  const read = (name: string) => {
    const value = getDeviceAttribute(name, attributes, Number)
    return isNumber(value) ? value : undefined
  }
  return {
    heatingSetpoint: read('heating_setpoint'),
    coolingSetpoint: read('cooling_setpoint'),
    temperature: read('current_temp'),
    humidity: read('current_humidity'),
  }
}

export const deviceThermostatAttributesToFanMode = (attributes: Attributes) =>
  getDeviceAttribute('fan_mode', attributes, (state) => fanModes.get(state))

const fanModes = new Map<string, ThermostatFanMode>([
  ['low', 'on'],
  ['on_low', 'on'],
  ['on_high', 'on'],
  ['on', 'on'],
  ['auto', 'auto'],
  ['auto_low', 'auto'],
  ['circulation', 'auto'],
  ['off', 'auto'],
])

export const deviceThermostatFanModeToAttributes = (fanMode: ThermostatFanMode): DeviceAttributeUpdate[] => [
  { name: 'fan_mode', state: fanMode },
]

/** The modes that a thermostat with these setpoints can take; nothing when they don't tell. */
export function deviceThermostatSetpointsToModes({ heatingSetpoint, coolingSetpoint }: Setpoints) {
  const modes = (...list: Exclude<ThermostatMode, 'emergency_heat'>[]) => list
  const heats = isNumber(heatingSetpoint)
  const cools = isNumber(coolingSetpoint)
  if (heats && cools) return modes('auto', 'cool', 'heat', 'off')
  if (!heats && coolingSetpoint) return modes('cool', 'off')
  if (!cools && heatingSetpoint) return modes('heat', 'off')
  return undefined
}

/** What a thermostat that doesn't say so is doing, by its readings; nothing when they don't tell. */
export function deviceThermostatAttributesToOperatingStateFallback({
  temperature,
  coolingSetpoint,
  heatingSetpoint,
  mode,
}: Omit<ThermostatProperties, 'humidity'> & { mode?: string }): ThermostatOperatingState | undefined {
  const isCold = Boolean(heatingSetpoint && temperature && temperature < heatingSetpoint)
  const isWarm = Boolean(coolingSetpoint && temperature && temperature > coolingSetpoint)
  switch (mode) {
    case 'heat':
      return isCold ? 'heating' : 'idle'
    case 'emergency_heat':
      return isCold ? 'emergency_heating' : 'idle'
    case 'cool':
      return isWarm ? 'cooling' : 'idle'
    case 'auto':
      // Here a reading of 0 counts: a thermostat in its automatic mode always has both setpoints.
      if (!isNumber(temperature) || !isNumber(coolingSetpoint) || !isNumber(heatingSetpoint)) return undefined
      if (temperature > coolingSetpoint) return 'cooling'
      return temperature < heatingSetpoint ? 'heating' : 'idle'
    case 'off':
      return 'idle'
    default:
      return undefined
  }
}

export function deviceThermostatAttributesToOperatingState(
  attributes: Attributes,
): ThermostatOperatingState | undefined {
  const mode = getDeviceAttribute('mode', attributes)
  const reported = getDeviceAttribute('operating_state', attributes)
  if (!reported) {
    return deviceThermostatAttributesToOperatingStateFallback({
      ...deviceThermostatAttributesToProperties(attributes),
      mode,
    })
  }
  return mode === 'emergency_heat' && heatingWords.includes(reported) ? 'emergency_heating' : reported
}

type DesiredOperatingState = Omit<ThermostatProperties, 'humidity'> & {
  /** As the device reports it. */
  operatingState?: ThermostatOperatingState
  mode?: string
  desiredCoolingSetpoint?: number
  desiredHeatingSetpoint?: number
  desiredMode?: string
}

/** What a thermostat will be doing once the command in flight is carried out. */
export function deviceThermostatDesiredToOperatingState({
  operatingState,
  desiredCoolingSetpoint,
  desiredHeatingSetpoint,
  desiredMode,
  ...current
}: DesiredOperatingState): ThermostatOperatingState | undefined {
  const isPending = desiredCoolingSetpoint || desiredHeatingSetpoint || desiredMode
  const pending =
    isPending &&
    deviceThermostatAttributesToOperatingStateFallback({
      temperature: current.temperature,
      coolingSetpoint: desiredCoolingSetpoint ?? current.coolingSetpoint,
      heatingSetpoint: desiredHeatingSetpoint ?? current.heatingSetpoint,
      mode: desiredMode ?? current.mode,
    })
  if (pending) return pending
  if (!operatingState) return deviceThermostatAttributesToOperatingStateFallback(current)
  return operatingState === 'heating' && current.mode === 'emergency_heat' ? 'emergency_heating' : operatingState
}

export function deviceThermostatAttributesToStatus(input: DeviceStatusInput): DeviceStatus {
  const { attributes } = input
  const common = deviceAttributesToStatus(input)
  if (common) return common
  const state = deviceThermostatAttributesToOperatingState(attributes)
  const mode = getDeviceAttribute('mode', attributes)
  const fan = getDeviceAttribute('fan_mode', attributes)
  if (mode === 'off' && fan === 'auto') return 'off'
  if (mode === 'off' && fan === 'on') return 'fan'
  if (mode === 'emergency_heat' || state === 'emergency_heating') return 'emergencyHeat'
  if (!state) return 'unknown'
  if (coolingWords.includes(state)) return mode === 'auto' ? 'autoCool' : 'cool'
  if (heatingWords.includes(state) || state === 'pending_heat') return mode === 'auto' ? 'autoHeat' : 'heat'
  if (state === 'idle') return mode === 'cool' || mode === 'heat' ? mode : 'autoIdle'
  if (state === 'fan_only') return 'fan'
  // A word of the device's own has neither a text nor a picture, which is right: nobody knows what it means.
  return state as DeviceStatus
}

const coolingWords = ['cooling', 'cooling_stage_2', 'pending_cool']
const heatingWords = ['heating', 'heating_stage_2', 'aux_heating', 'aux_heat_stage_2', 'aux_heat_stage_3']

const isNumber = (value: number | undefined): value is number => value !== undefined && !Number.isNaN(value)
