/**
 * Converts temperatures between Fahrenheit and Celsius and writes them as text.
 * `convertTemperature` picks the formula from the two units and leaves the result unrounded;
 * `roundDegrees` then rounds by the target unit, and the formatting functions join these steps
 * with or without the degree sign. A missing unit isn't refused: nothing is converted, the
 * rounding is to half degrees and the letter is F.
 */
export const CELSIUS = 'celsius'
export const FAHRENHEIT = 'fahrenheit'
export type TemperatureUnit = typeof CELSIUS | typeof FAHRENHEIT

export const C = 'C'
export const F = 'F'
export const DEGREE_SYMBOL = '°'

type Unit = TemperatureUnit | null | undefined

export const isCelsius = (unit: unknown): unit is typeof CELSIUS => unit === CELSIUS
export const isFahrenheit = (unit: unknown): unit is typeof FAHRENHEIT => unit === FAHRENHEIT

export const getTemperatureAbbreviation = (unit: Unit): string => (isCelsius(unit) ? C : F)

/**
 * Text is read up to the first character that can't belong to a number; text that doesn't begin
 * with one gives NaN, which passes through the formulas.
 */
const toNumber = (value: number | string) => (typeof value === 'number' ? value : parseFloat(value))

export const fahrenheitToCelsius = (value: number | string): number => ((toNumber(value) - 32) * 5) / 9
export const celsiusToFahrenheit = (value: number | string): number => (toNumber(value) * 9) / 5 + 32

/** Not rounded. Text that stays in Fahrenheit is read as whole degrees. */
export function convertTemperature(value: number | string, from: Unit, to: Unit): number {
  if (isFahrenheit(from) && isCelsius(to)) return fahrenheitToCelsius(value)
  if (isCelsius(from) && isFahrenheit(to)) return celsiusToFahrenheit(value)
  if (isCelsius(from) && isCelsius(to)) return toNumber(value)
  // Reached from Fahrenheit to Fahrenheit and when a unit is missing. A number passes unchanged,
  // while the text '72.6' becomes 72.
  return typeof value === 'number' ? value : parseInt(value, 10)
}

/** Whole degrees in Fahrenheit, half degrees otherwise; halfway goes up. */
const roundDegrees = (value: number, unit: Unit) =>
  isFahrenheit(unit) ? String(Math.round(value)) : (Math.round(value * 2) / 2).toFixed(1)

/**
 * Converts nothing: the value must already be in the unit given.
 */
export const formatTemperature = (value: number, unit: Unit): string =>
  roundDegrees(value, unit) + DEGREE_SYMBOL + getTemperatureAbbreviation(unit)

/**
 * The target unit is used twice, to convert and to round. 72 °F becomes 22.22 and then '22.0°C'.
 */
export const convertAndFormatTemperature = (value: number | string, from: Unit, to: Unit): string =>
  formatTemperature(convertTemperature(value, from, to), to)

export const convertTemperatureWithoutAbbreviation = (value: number | string, from: Unit, to: Unit): string =>
  roundDegrees(convertTemperature(value, from, to), to)

/** "Set to 72°F" with each temperature in the scale given. */
export const convertTemperaturesInString = (text: string | undefined, scale: Unit): string =>
  (text ?? '').replace(/(-?\d+(?:\.\d+)?)°F/g, (_written, degrees: string) =>
    convertAndFormatTemperature(Number(degrees), FAHRENHEIT, scale),
  )
