/*
 * Checks the way from a device's configuration to the form's values and on to the update that is
 * sent. The fixtures are lists of parameters, since these decide which settings count at all.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import type { DeviceConfigurationParameter } from '../../utils/deviceSettings'
import { getSettingsValues, toUpdate } from './settings'

const scales = [
  { key: 'Celsius', value: 0 },
  { key: 'Fahrenheit', value: 1 },
]
const percent = [
  { key: '0', value: 0 },
  { key: '100', value: '100' },
]
const display: DeviceConfigurationParameter[] = [
  { name: 'display_scale', options: scales },
  { name: 'led_brightness', options: percent },
  { name: 'inactive_led_brightness', options: percent },
]

test('only what a thermostat offers is shown and sent; numbers may come as text, and what is none counts as 0', () => {
  // Of two entries with the same name the last one wins, hence 55 and not 10. The timeout has a
  // value but no parameter in `display`, so it must be absent from the result.
  const device = toDevice('thermostat', null, {
    configuration: [
      { name: 'led_brightness', value: [10] },
      { name: 'led_brightness', value: ['55'] },
      { name: 'inactive_led_brightness', value: ['dim'] },
      { name: 'display_timeout', value: [5] },
      { name: 'display_scale', value: [0] },
    ],
  })
  const values = getSettingsValues(device, display)
  expect(values).toEqual({ activeDisplayBrightness: 55, inactiveDisplayBrightness: 0, temperatureScale: 'Celsius' })
  // Levels go out as text and before the scale, which travels as its option's name, not its
  // number.
  expect(toUpdate(values, display).config_settings).toEqual([
    { setting_label: 'led_brightness', expected_value_label: '55' },
    { setting_label: 'inactive_led_brightness', expected_value_label: '0' },
    { setting_label: 'display_scale', expected_value_label: 'Celsius' },
  ])
})

// The empty scale is sent as it is for a display, while a thermostat with only `temperature_scale`
// falls back to Fahrenheit. The levels are undefined here and add no entries.
test.each([
  ['display_scale', ''],
  ['temperature_scale', 'Fahrenheit'],
] as const)('a %s that nobody has set goes out as "%s"', (name, label) => {
  const update = toUpdate({ temperatureScale: '' }, [{ name, options: scales }])
  expect(update.config_settings).toEqual([{ setting_label: name, expected_value_label: label }])
})
