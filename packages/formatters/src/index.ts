// International phone numbers are in `@habitra/formatters/phone`: the rules of all countries are large.
export { getCreatedAt, getCreatedAtFromNow, getWeekDayNamesAbbr } from './dates'
export {
  currencyFormatter,
  formatInputText,
  formatValue,
  fractionFormatter,
  numberFormatter,
  numberWithCommas,
  percentageFormatter,
  unitFormatter,
  type FormatterOptions,
  type FormatType,
} from './numbers'
export {
  C,
  CELSIUS,
  celsiusToFahrenheit,
  convertAndFormatTemperature,
  convertTemperature,
  convertTemperaturesInString,
  convertTemperatureWithoutAbbreviation,
  DEGREE_SYMBOL,
  F,
  FAHRENHEIT,
  fahrenheitToCelsius,
  formatTemperature,
  getTemperatureAbbreviation,
  isCelsius,
  isFahrenheit,
  type TemperatureUnit,
} from './temperature'
export { formatPhone } from './usPhone'
