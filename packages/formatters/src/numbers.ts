/**
 * Turns a number, or text that holds one, into text for display. `formatValue` makes the value a
 * string and picks a formatter by type. Numbers, percentages and units are rounded first and then
 * grouped; a currency amount is parsed and laid out by its locale; a fraction only joins its two
 * parts. The formatters can also be called by themselves.
 */
type Value = number | string

export type FormatType = 'currency' | 'fraction' | 'unit' | 'number' | 'percentage'

export type FormatterOptions = {
  /** Decimals; 0 counts as not given. */
  precision?: number
  denominator?: Value
  unit?: string
  /** Whether an amount shows its decimals. */
  decimal?: boolean
  /** ISO 4217 */
  currency?: string
  /** BCP 47 */
  locale?: string
}

/**
 * 0 is a value here, not an absence: a denominator of 0 is still written, as '3 / 0'.
 */
const isAbsent = (value: unknown): value is null | undefined | '' =>
  value === undefined || value === null || value === ''

/** Grouped as in the device's language or, with decimals asked for, as in India: 12,34,567.89. */
export function numberWithCommas(value: Value, minimumDecimals = 0): string {
  const number = Number(value)
  // Without a minimum the locale's defaults hold, with at most three decimals: 1.23456 ends in
  // .235.
  if (!minimumDecimals) return number.toLocaleString()
  // The upper limit must not be below the lower one, or `toLocaleString` throws a RangeError. Four
  // decimals give the range 4 to 4, one gives 1 to 3.
  return number.toLocaleString('en-IN', {
    minimumFractionDigits: minimumDecimals,
    maximumFractionDigits: Math.max(minimumDecimals, 3),
  })
}

/**
 * `toFixed` keeps closing zeros, but `numberWithCommas` makes a number of the text again and loses
 * them: 12.5 with a precision of 2 goes '12.50', 12.5, '12.5%'.
 */
const round = (value: Value, precision?: number) => (precision ? Number(value).toFixed(precision) : value)

/**
 * The precision is passed on a second time as the minimum of decimals, which brings the lost zeros
 * back: 5 with a precision of 1 gives '5.0'.
 */
export const numberFormatter = (value: Value, { precision }: FormatterOptions = {}): string =>
  numberWithCommas(round(value, precision), precision)

export const percentageFormatter = (value: Value, { precision }: FormatterOptions = {}): string =>
  `${numberWithCommas(round(value, precision))}%`

export const unitFormatter = (value: Value, { precision, unit }: FormatterOptions = {}): string =>
  `${numberWithCommas(round(value, precision))} ${unit}`

export const fractionFormatter = (value: Value, { denominator }: FormatterOptions): string =>
  `${value} / ${denominator}`

/** An amount as currency text: empty for an empty amount, nothing for one that doesn't begin with a number. */
export function formatInputText(
  amount: string | null | undefined,
  { decimal, currency, locale }: { decimal?: boolean; currency: string; locale?: string },
): string | undefined {
  if (isAbsent(amount)) return ''
  const number = parseFloat(amount)
  if (Number.isNaN(number)) return undefined
  const withoutDecimals = { minimumFractionDigits: 0, maximumFractionDigits: 0 }
  // Only an explicit `false` drops the decimals; left out, the currency's own number of them
  // stands. Some locales put a no-break space beside the currency sign, and the replacement makes
  // it a plain one.
  return number
    .toLocaleString(locale, { style: 'currency', currency, ...(decimal === false && withoutDecimals) })
    .replace(/\s/g, ' ')
}

/**
 * Drops the decimals unless told otherwise, unlike `formatInputText`: 1234.5 gives '$1,235' here
 * and '$1,234.50' there.
 */
export const currencyFormatter = (
  value: string,
  { decimal = false, currency = 'USD', locale = 'en-US' }: FormatterOptions = {},
): string | undefined => formatInputText(value, { decimal, currency, locale })

/** Throws for a type that it doesn't know. */
export function formatValue(value: Value, type: FormatType, options: FormatterOptions = {}): string | undefined {
  const text = String(value)
  switch (type) {
    case 'currency':
      return currencyFormatter(text, options)
    case 'fraction':
      return isAbsent(options.denominator) ? undefined : fractionFormatter(text, options)
    case 'unit':
      return unitFormatter(text, options)
    case 'number':
      return numberFormatter(text, options)
    case 'percentage':
      return percentageFormatter(text, options)
    default:
      // `satisfies never` stops the build when a new format type has no case above.
      throw new Error('Invalid type', { cause: type satisfies never })
  }
}
