import { getUiControlOption, type DeviceRecord } from '@habitra/device-kit'
import { getOutcomeRules } from './outcomeTypes'
import type { DeviceAttributeValues } from './values'

/** In degrees Fahrenheit. */
export const startingSetpoints = { cooling_setpoint: 75, heating_setpoint: 65 }

/**
 * The setpoints begin within the community's limits, where the device's options tell them. A thermostat that is known to
 * have no fan gets no state for it: the platform would refuse the whole outcome.
 */
export function getInitialDeviceOutcomeAttributes(
  type: string,
  hasCoolingSetpoint: boolean,
  { ui_control_options: options, attributes }: Pick<DeviceRecord, 'ui_control_options' | 'attributes'> = {},
): DeviceAttributeValues {
  if (type !== 'thermostat') return getOutcomeRules(type)?.firstOutcome ?? {}
  const { cooling_setpoint: cooling, heating_setpoint: heating } = startingSetpoints
  const cooling_setpoint = Math.max(cooling, Number(getUiControlOption('min_cool_setpoint', options)) || 0)
  const heating_setpoint = Math.min(heating, Number(getUiControlOption('max_heat_setpoint', options)) || Infinity)
  if (!hasCoolingSetpoint) return { mode: 'heat', heating_setpoint, current_temp: 70 }
  const hasFan = attributes?.some(({ name }) => name === 'fan_mode') ?? true
  return { cooling_setpoint, heating_setpoint, mode: 'off', ...(hasFan && { fan_mode: 'auto' }) }
}
