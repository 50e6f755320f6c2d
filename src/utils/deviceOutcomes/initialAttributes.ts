import { getUiControlOption, type DeviceRecord } from '@habitra/device-kit'

/** States of a device by the names of its attributes, as an editor holds them. */
export type DeviceAttributeValues = Record<string, boolean | number | string>

/** What an editor begins with, by the device's type on the platform. */
export const commonInitialAttributes: Record<string, DeviceAttributeValues | undefined> = {
  switch_binary: { on: false },
  switch_multilevel: { level: 0 },
  shade_control: { level: 50 },
  entry_control: { locked: false },
  garage_door_controller: { open: true },
  sensor_notification: { motion_binary: true, contact_broken: true },
}

/** No door is left open that nobody has asked to open. */
const safeOutcomes: typeof commonInitialAttributes = {
  entry_control: { locked: true },
  garage_door_controller: { open: false },
}

/** In degrees Fahrenheit. */
export const startingSetpoints = { cooling_setpoint: 75, heating_setpoint: 65 }

/** The setpoints begin within the community's limits, where the device's options tell them. */
export function getInitialDeviceOutcomeAttributes(
  type: string,
  hasCoolingSetpoint: boolean,
  options?: DeviceRecord['ui_control_options'],
): DeviceAttributeValues {
  if (type !== 'thermostat') return safeOutcomes[type] ?? commonInitialAttributes[type] ?? {}
  const { cooling_setpoint: cooling, heating_setpoint: heating } = startingSetpoints
  const cooling_setpoint = Math.max(cooling, Number(getUiControlOption('min_cool_setpoint', options)) || 0)
  const heating_setpoint = Math.min(heating, Number(getUiControlOption('max_heat_setpoint', options)) || Infinity)
  return hasCoolingSetpoint
    ? { cooling_setpoint, heating_setpoint, mode: 'off', fan_mode: 'auto' }
    : { mode: 'heat', heating_setpoint, current_temp: 70 }
}
