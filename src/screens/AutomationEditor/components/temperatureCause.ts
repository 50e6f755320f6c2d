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

/** What can be chosen: without limits, whole degrees of the resident's scale. */
export function getTemperatureRange(device: DeviceRecord, scale: TemperatureUnit) {
  const { min, max } = getLimits(device)
  const [lowest, highest] = isCelsius(scale) ? [59, 89.6] : [60, 90]
  return { min: min ?? lowest, max: max ?? highest }
}

/** Nothing is higher than the highest temperature or lower than the lowest one. */
export function isPossible({ temperature, operator }: TemperatureCause, device: DeviceRecord) {
  const { min = 61, max = 89 } = getLimits(device)
  if (operator === '>') return temperature <= max
  return operator === '==' || temperature >= min
}

/** A thermostat reads whole degrees Fahrenheit: no other temperature is ever met exactly. */
export function toStorableCause(cause: TemperatureCause, device: DeviceRecord, scale: TemperatureUnit) {
  const { min, max } = getTemperatureRange(device, scale)
  const temperature = Math.min(Math.max(cause.temperature, min), max)
  return isPossible(cause, device)
    ? { operator: cause.operator, temperature: cause.operator === '==' ? Math.round(temperature) : temperature }
    : { operator: '==' as const, temperature: Math.round(temperature) }
}
