import { getUiControlOption, type DeviceRecord } from '@habitra/device-kit'
import type { ByType, TriggerType } from './outcomeTypes'

/** States of a device by the names of its attributes, as an editor holds them. */
export type DeviceAttributeValues = Record<string, boolean | number | string>

/** What an editor begins with. */
export const commonInitialAttributes: ByType<Exclude<TriggerType, 'thermostat'>, DeviceAttributeValues> = {
  switch_binary: { on: false },
  switch_multilevel: { level: 0 },
  shade_control: { level: 50 },
  entry_control: { locked: false },
  garage_door_controller: { open: true },
  sensor_notification: { motion_binary: true, contact_broken: true },
}

/** No door is left open that nobody has asked to open. */
const safeOutcomes: Partial<typeof commonInitialAttributes> = {
  entry_control: { locked: true },
  garage_door_controller: { open: false },
}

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
  if (type !== 'thermostat') return safeOutcomes[type] ?? commonInitialAttributes[type] ?? {}
  const { cooling_setpoint: cooling, heating_setpoint: heating } = startingSetpoints
  const cooling_setpoint = Math.max(cooling, Number(getUiControlOption('min_cool_setpoint', options)) || 0)
  const heating_setpoint = Math.min(heating, Number(getUiControlOption('max_heat_setpoint', options)) || Infinity)
  if (!hasCoolingSetpoint) return { mode: 'heat', heating_setpoint, current_temp: 70 }
  const hasFan = attributes?.some(({ name }) => name === 'fan_mode') ?? true
  return { cooling_setpoint, heating_setpoint, mode: 'off', ...(hasFan && { fan_mode: 'auto' }) }
}
