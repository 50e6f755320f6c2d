import { convertTemperatureWithoutAbbreviation, FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'

/** Whole degrees in Fahrenheit, half degrees in Celsius. */
export const convertAndRoundTemperature = (value: number | string, from: TemperatureUnit, to: TemperatureUnit) =>
  Number(convertTemperatureWithoutAbbreviation(value, from, to))

/** A stored value, which is in degrees Fahrenheit, as text in the resident's scale; empty when it is no number. */
export function convertAttributeToTemperature(value: unknown, scale: TemperatureUnit) {
  const fahrenheit = value === '' || value === undefined ? NaN : Number(value)
  return Number.isFinite(fahrenheit) ? convertTemperatureWithoutAbbreviation(fahrenheit, FAHRENHEIT, scale) : ''
}
