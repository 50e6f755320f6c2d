import type { TemperatureUnit } from '@habitra/formatters'
import { common, device } from '../strings'
import type { DeviceAttributeValues } from './initialAttributes'
import type { ByType, TriggerType } from './outcomeTypes'
import { convertAttributeToTemperature } from './temperature'
import { toAttributeValues, type DeviceOutcome } from './values'

/** Says in a few words what a device is set to; an empty text where there is nothing to say. */
export function getHumanReadableDeviceOutcome(
  deviceType: string | undefined,
  outcome: DeviceOutcome,
  temperatureScale: TemperatureUnit,
) {
  const describe = deviceType ? descriptions[deviceType] : undefined
  return describe?.(toAttributeValues(outcome), temperatureScale) ?? ''
}

type Description = (values: DeviceAttributeValues, scale: TemperatureUnit) => string

const descriptions: ByType<TriggerType, Description> = {
  switch_binary: ({ on }) => describeFlag(on, 'on', 'off'),
  switch_multilevel: ({ level }) => describeLevel(level, 'off', 'set_to_outcome_percentage'),
  shade_control: ({ level }) => describeLevel(level, 'closed', 'shade_open'),
  entry_control: ({ locked }) => describeFlag(locked, 'locked', 'unlocked'),
  garage_door_controller: ({ open }) => describeFlag(open, 'open', 'closed'),
  sensor_notification: ({ motion_binary, contact_broken }) =>
    motion_binary === undefined
      ? describeFlag(contact_broken, 'no_contact', 'contact')
      : describeFlag(motion_binary, 'motion', 'no_motion'),
  thermostat: ({ mode, cooling_setpoint, heating_setpoint }, scale) => {
    const { auto_mode_range, heat_mode, cool_mode, off_mode, thermostat_heat, thermostat_cool } = device.localeStrings
    const { formatString } = common.localeStrings
    const cooling = convertAttributeToTemperature(cooling_setpoint, scale)
    const heating = convertAttributeToTemperature(heating_setpoint, scale)
    if (mode === undefined) {
      const setpoints = [
        heating && formatString(thermostat_heat, heating),
        cooling && formatString(thermostat_cool, cooling),
      ]
      return setpoints.filter(Boolean).join(', ')
    }
    if (mode === 'auto') return formatString(auto_mode_range, cooling, heating)
    if (mode === 'heat') return `${heat_mode} ${heating}°`
    return mode === 'cool' ? `${cool_mode} ${cooling}°` : off_mode
  },
}

type Value = DeviceAttributeValues[string] | undefined
type TextKey = keyof typeof device.english

function describeFlag(value: Value, whenSet: TextKey, otherwise: TextKey) {
  if (value === undefined) return ''
  return device.localeStrings[value === true || value === 'true' ? whenSet : otherwise]
}

function describeLevel(level: Value, none: TextKey, some: TextKey) {
  if (level === undefined || level === '') return ''
  return Number(level) === 0
    ? device.localeStrings[none]
    : common.localeStrings.formatString(device.localeStrings[some], String(level))
}
