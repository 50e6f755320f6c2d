/*
 * Checks conversion, rounding and the unit sign together, then the cases where text is cut to
 * whole degrees or a unit is missing.
 */
import {
  CELSIUS,
  convertAndFormatTemperature,
  convertTemperature,
  convertTemperatureWithoutAbbreviation,
  FAHRENHEIT,
  formatTemperature,
} from './temperature'

// 71 °F is about 21.67 °C; doubled and rounded that is 43, and half of it 21.5. -0.4 rounds to
// negative zero, which `String` writes as '0'.
test.each([
  ['a reading may arrive as text', '72', FAHRENHEIT, FAHRENHEIT, '72°F'],
  ['half a degree goes up, below zero too', -2.5, FAHRENHEIT, FAHRENHEIT, '-2°F'],
  ['just below zero is zero', -0.4, FAHRENHEIT, FAHRENHEIT, '0°F'],
  ['Celsius goes to the nearest half', 71, FAHRENHEIT, CELSIUS, '21.5°C'],
  ['a whole Celsius degree keeps its decimal', 72, FAHRENHEIT, CELSIUS, '22.0°C'],
  ['Celsius text keeps its decimals', '21.5', CELSIUS, CELSIUS, '21.5°C'],
  ['from Celsius', 21.5, CELSIUS, FAHRENHEIT, '71°F'],
] as const)('%s', (_why, value, from, to, text) => {
  expect(convertAndFormatTemperature(value, from, to)).toBe(text)
})

test('text that stays in Fahrenheit is read as a whole number', () => {
  expect(convertTemperature('72.6', FAHRENHEIT, FAHRENHEIT)).toBe(72)
  // With no source unit nothing is converted, even though Celsius is asked for.
  expect(convertTemperature('72.6', undefined, CELSIUS)).toBe(72)
})

test('without its unit a temperature is a bare number, without a chosen unit a half degree', () => {
  expect(convertTemperatureWithoutAbbreviation(68, FAHRENHEIT, CELSIUS)).toBe('20.0')
  expect(convertTemperatureWithoutAbbreviation(68, FAHRENHEIT, FAHRENHEIT)).toBe('68')
  // 21.25 doubled is 42.5, which rounds up to 43 and gives 21.5.
  expect(formatTemperature(21.25, undefined)).toBe('21.5°F')
})
