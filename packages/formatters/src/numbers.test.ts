/*
 * Checks the text for each format type with its options, and how an amount is read from typed
 * text.
 */
import { formatInputText, formatValue, numberWithCommas, type FormatType } from './numbers'

// Without a precision the grouping follows the default locale of the run, so the rows
// '1,234,567.5' and '1,200 kWh' need one that groups as US English does.
test.each([
  ['grouped by thousands', 1234567.5, 'number', {}, '1,234,567.5'],
  ['with decimals grouped by two after the first thousand', 1234567.891, 'number', { precision: 2 }, '12,34,567.89'],
  ['decimals asked for stand', 5, 'number', { precision: 1 }, '5.0'],
  ['a percentage drops its last zero', 12.5, 'percentage', { precision: 2 }, '12.5%'],
  ['a percentage is rounded', 12.567, 'percentage', { precision: 1 }, '12.6%'],
  ['a unit follows after a blank', 1200, 'unit', { unit: 'kWh' }, '1,200 kWh'],
  ['a fraction', 3, 'fraction', { denominator: 4 }, '3 / 4'],
  ['a fraction of nothing', 3, 'fraction', {}, undefined],
  ['an amount is rounded away from zero', 1234.5, 'currency', {}, '$1,235'],
  ['an amount with cents', 1234.5, 'currency', { decimal: true }, '$1,234.50'],
  ['no-break blanks become plain ones', 5, 'currency', { currency: 'EUR', locale: 'es' }, '5 €'],
] as const)('%s', (_why, value, type, options, text) => {
  expect(formatValue(value, type, options)).toBe(text)
})

test('an amount is read from the start of the text', () => {
  const dollars = { currency: 'USD', locale: 'en-US' }
  // Reading skips the leading blank and stops at the first letter, which leaves 12.5. The cents
  // show because only an explicit `decimal: false` takes them away.
  expect(['', ' 12.5abc', 'abc'].map((text) => formatInputText(text, dollars))).toEqual(['', '$12.50', undefined])
})

test('more decimals than three can be asked for', () => {
  expect(numberWithCommas('1.23456', 4)).toBe('1.2346')
})

test('an unknown type is refused', () => {
  // The cast gets the wrong type past the compiler, so that the check at run time is reached.
  expect(() => formatValue(1, 'date' as FormatType)).toThrow('Invalid type')
})
