import type { DeviceRecord } from '@habitra/device-kit'
import type { TemperatureUnit } from '@habitra/formatters'
import { toText } from '../readableRecords'
import { ConfigurationType, type DeviceConfigurationParameter } from './types'

/** The name of the scale that a thermostat's own display shows, "Celsius" or "Fahrenheit"; nothing if it has none. */
export function getDisplayScale(
  configuration: DeviceRecord['configuration'] | undefined,
  parameters: readonly DeviceConfigurationParameter[] | undefined,
) {
  const { DisplayScale, TemperatureScale } = ConfigurationType
  for (const setting of [DisplayScale, TemperatureScale]) {
    const held = configuration?.findLast(({ name }) => name === setting)?.value[0]
    const options = parameters?.find(({ name }) => name === setting)?.options
    const option = options?.find(({ value }) => String(value) === String(held))
    if (option) return toText(option.key)
  }
  return undefined
}

/** The same as a card takes it. */
export function getTemperatureScale(
  ...settings: Parameters<typeof getDisplayScale>
): { temperatureScale: TemperatureUnit } | undefined {
  const scale = getDisplayScale(...settings)?.toLowerCase()
  return scale === 'celsius' || scale === 'fahrenheit' ? { temperatureScale: scale } : undefined
}
