/*
 * Checks which scale comes out of what a thermostat holds and what it offers. Each row gives the
 * held values by name and the offered parameters; the test wraps the values into a configuration
 * before it asks `getTemperatureScale`.
 */
import { getTemperatureScale } from './temperatureScale'
import type { DeviceConfigurationParameter, SettingName } from './types'

/**
 * The last key is deliberately a number, to show that a name that is no text yields no scale.
 */
const options = [
  { key: 'Fahrenheit', value: 0 },
  { key: 'Celsius', value: 1 },
  { key: 2 as never, value: 2 },
]
const offer = (...names: SettingName[]): DeviceConfigurationParameter[] => names.map((name) => ({ name, options }))

test.each([
  ['only a scale', { temperature_scale: 1 }, offer('temperature_scale'), 'celsius'],
  ['the number as text', { temperature_scale: '1' }, offer('temperature_scale'), 'celsius'],
  [
    'what the display shows comes first',
    { temperature_scale: 1, display_scale: 0 },
    offer('temperature_scale', 'display_scale'),
    'fahrenheit',
  ],
  ['a value that is not offered', { display_scale: 7 }, offer('display_scale'), undefined],
  ['a name that is no text', { display_scale: 2 }, offer('display_scale'), undefined],
  ['parameters that are not there yet', { display_scale: 1 }, undefined, undefined],
])('%s', (_why, held, parameters, temperatureScale) => {
  // The held value is the first entry of a list, which is where `getDisplayScale` reads it.
  const configuration = Object.entries(held).map(([name, value]) => ({ name, value: [value] }))
  expect(getTemperatureScale(configuration, parameters)?.temperatureScale).toBe(temperatureScale)
})
