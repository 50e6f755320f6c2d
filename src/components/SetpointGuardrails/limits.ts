import { getDeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { convertAndFormatTemperature, FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import { getUiControlOptionValue } from '../../utils/devices'
import { localeStrings } from './strings'

/** What a community allows, in degrees Fahrenheit; absent where it sets no limit. */
export interface CommunitySetpointLimits {
  minCoolSetpoint?: number
  maxHeatSetpoint?: number
}

export function getSetpointLimits(uiControlOptions: DeviceRecord['ui_control_options']): CommunitySetpointLimits {
  const read = (name: string) => Number(getUiControlOptionValue({ name, uiControlOptions })) || undefined
  return { minCoolSetpoint: read('min_cool_setpoint'), maxHeatSetpoint: read('max_heat_setpoint') }
}

/** Words the limits that count in a mode, by default the thermostat's own; an empty text where none does. */
export function getSetpointAssistiveText({
  device,
  mode = getDeviceAttribute('mode', device.attributes),
  temperatureScale,
}: {
  device: DeviceRecord
  mode?: string
  temperatureScale: TemperatureUnit
}) {
  const { minCoolSetpoint: min, maxHeatSetpoint: max } = getSetpointLimits(device.ui_control_options)
  const format = (limit: number) => convertAndFormatTemperature(limit, FAHRENHEIT, temperatureScale)
  const { setpoint_auto_text, setpoint_maxium_text, setpoint_minimum_text, formatString } = localeStrings
  const heats = mode === 'heat' || mode === 'auto'
  const cools = mode === 'cool' || mode === 'auto'
  if (min && max && mode === 'auto') return formatString(setpoint_auto_text, format(min), format(max))
  if (max && heats) return formatString(setpoint_maxium_text, format(max))
  if (min && cools) return formatString(setpoint_minimum_text, format(min))
  return ''
}
