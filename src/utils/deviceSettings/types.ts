/** The settings of a thermostat itself, by their names on the platform. */
export const ConfigurationType = {
  /** On thermostats that offer only the scale. */
  TemperatureScale: 'temperature_scale',
  /** Beside the settings of the display. */
  DisplayScale: 'display_scale',
  InactiveDisplayBrightness: 'inactive_led_brightness',
  ActiveDisplayBrightness: 'led_brightness',
  DisplayTimeout: 'display_timeout',
} as const

export type SettingName = (typeof ConfigurationType)[keyof typeof ConfigurationType]

/** What a device may be set to. Of a number the first option is the least, the last one the most. */
export interface DeviceConfigurationParameter {
  name: SettingName
  /** `key` is the option's name, `value` what the device holds. */
  options: { key: string; value: number | string }[]
}
