import type { DeviceRecord } from '@habitra/device-kit'
import { isCelsius, type TemperatureUnit } from '@habitra/formatters'
import { getSetpointLimits } from '../../../components/SetpointGuardrails'
import type { DeviceAttributeCause } from '../../../utils/automations'

export type Operator = DeviceAttributeCause['operator']

/** In degrees Fahrenheit, like all temperatures here. */
export interface TemperatureCause {
  temperature: number
  operator: Operator
}

interface Limits {
  min?: number
  max?: number
}

/** The community's limits. Those that leave nothing between them say nothing about the temperature of a room. */
function getLimits({ ui_control_options }: DeviceRecord): Limits {
  const { minCoolSetpoint: min, maxHeatSetpoint: max } = getSetpointLimits(ui_control_options)
  return min && max && min >= max ? {} : { min, max }
}

/** What can be chosen: without limits, what is a round figure in the resident's scale. */
export function getTemperatureRange(device: DeviceRecord, scale: TemperatureUnit) {
  const { min, max } = getLimits(device)
  return { min: min ?? (isCelsius(scale) ? 59 : 60), max: max ?? 90 }
}

/** Nothing is higher than the highest temperature or lower than the lowest one. */
export function isPossible({ temperature, operator }: TemperatureCause, device: DeviceRecord) {
  const { min = 61, max = 89 } = getLimits(device)
  if (operator === '>') return temperature <= max
  return operator === '==' || temperature >= min
}

/**
 * A thermostat reads whole degrees Fahrenheit. No other temperature is ever met exactly, and one that it shows like the
 * chosen one would count as higher.
 */
export function toStorableCause(
  cause: TemperatureCause,
  device: DeviceRecord,
  scale: TemperatureUnit,
): TemperatureCause {
  const { min, max } = getTemperatureRange(device, scale)
  return {
    temperature: Math.round(Math.min(Math.max(cause.temperature, min), max)),
    operator: isPossible(cause, device) ? cause.operator : '==',
  }
}
