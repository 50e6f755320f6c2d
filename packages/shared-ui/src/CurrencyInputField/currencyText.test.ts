import { getCurrencyMeta, transformInputText } from './currencyText'

// An iPhone's engine lacks it.
Reflect.deleteProperty(Intl.NumberFormat.prototype, 'formatToParts')

const dollars = { locale: 'en-US', currency: 'USD' }
const euros = { locale: 'de-DE', currency: 'EUR' }

test.each([
  ['an amount as it is shown', '$1,234.5', dollars, '1234.50'],
  ['a comma for the decimals', '1.234,5 €', euros, '1234.50'],
  ['a blank between the thousands', '1 234,5 €', { locale: 'fr-FR', currency: 'EUR' }, '1234.50'],
  ['a currency of several letters', 'CA$1,235', { locale: 'en-US', currency: 'CAD' }, '1235.00'],
  ['of several decimal signs the last counts', '1.2.3', dollars, '12.30'],
  ['no number stays as it is', '-', dollars, '-'],
  ['nothing stays nothing', '', dollars, ''],
])('%s', (_why, text, locale, amount) => {
  expect(transformInputText(text, getCurrencyMeta(locale))).toBe(amount)
})
