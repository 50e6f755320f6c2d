import type { DeviceRecord } from '@habitra/device-kit'
import {
  ConfigurationType,
  getDisplayScale,
  type DeviceConfigurationParameter,
  type SettingName,
} from '../../utils/deviceSettings'
import type { Edit } from '../../utils/edits'

/** What a thermostat can be set to itself; it has only the values that it offers. */
export interface ThermostatDisplaySettings {
  /** Per cent. */
  activeDisplayBrightness?: number
  inactiveDisplayBrightness?: number
  /** Minutes. */
  displayTimeout?: number
  /** The name of an option, "Celsius" or "Fahrenheit"; empty while the thermostat has none. */
  temperatureScale?: string
}

export type DisplayLevel = Exclude<keyof ThermostatDisplaySettings, 'temperatureScale'>

/** In the order of the screen. */
export const displayLevels: Record<DisplayLevel, SettingName> = {
  activeDisplayBrightness: ConfigurationType.ActiveDisplayBrightness,
  inactiveDisplayBrightness: ConfigurationType.InactiveDisplayBrightness,
  displayTimeout: ConfigurationType.DisplayTimeout,
}

type Parameters = readonly DeviceConfigurationParameter[]

/** A parameter's least or most, 0 where it has no options. */
const getLimit = (parameter: DeviceConfigurationParameter | undefined, end: 0 | -1) =>
  Number(parameter?.options.at(end)?.value ?? 0)
export const getMinOption = (parameter?: DeviceConfigurationParameter) => getLimit(parameter, 0)
export const getMaxOption = (parameter?: DeviceConfigurationParameter) => getLimit(parameter, -1)

export function getParameterValues(parameters: Parameters) {
  const find = (name: SettingName) => parameters.find((parameter) => parameter.name === name)
  return {
    activeDisplayBrightness: find(displayLevels.activeDisplayBrightness),
    inactiveDisplayBrightness: find(displayLevels.inactiveDisplayBrightness),
    displayTimeout: find(displayLevels.displayTimeout),
    temperatureScale: find(ConfigurationType.DisplayScale) ?? find(ConfigurationType.TemperatureScale),
  }
}

const levelNames = Object.keys(displayLevels) as DisplayLevel[]

/** What the thermostat holds, of the settings that it offers. */
export function getSettingsValues(device: DeviceRecord, parameters: Parameters): ThermostatDisplaySettings {
  const offered = getParameterValues(parameters)
  const read = (name: DisplayLevel) =>
    Number(device.configuration.findLast((entry) => entry.name === displayLevels[name])?.value[0]) || 0
  return {
    ...Object.fromEntries(levelNames.flatMap((name) => (offered[name] ? [[name, read(name)]] : []))),
    ...(offered.temperatureScale && { temperatureScale: getDisplayScale(device.configuration, parameters) ?? '' }),
  }
}

export interface SettingsChange {
  edit: Edit<ThermostatDisplaySettings>
  /** What the thermostat offers. */
  parameters: Parameters
}

export interface DeviceSettingsUpdate {
  config_settings: { setting_label: SettingName; expected_value_label: string }[]
}

/** Every setting that the thermostat offers goes along, changed or not. */
export function toUpdate(values: ThermostatDisplaySettings, parameters: Parameters): DeviceSettingsUpdate {
  const scale = getParameterValues(parameters).temperatureScale?.name
  // An empty scale leaves a display as it is; where the scale is all there is, the platform wants one.
  const fallback = scale === ConfigurationType.TemperatureScale ? 'Fahrenheit' : ''
  return {
    config_settings: [
      ...levelNames.flatMap((name) => {
        const value = values[name]
        return value === undefined ? [] : [{ setting_label: displayLevels[name], expected_value_label: String(value) }]
      }),
      ...(scale ? [{ setting_label: scale, expected_value_label: values.temperatureScale || fallback }] : []),
    ],
  }
}
