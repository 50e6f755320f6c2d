export interface CurrencyMeta {
  decimalSep?: string
  currencySymbol?: string
  groupSymbol?: string
}

/** The signs with which a locale writes amounts of a currency. */
export function getCurrencyMeta({ locale, currency }: { locale: string; currency: string }): CurrencyMeta {
  const parts = new Intl.NumberFormat(locale, { style: 'currency', currency }).formatToParts(15000.5)
  // Some languages write blanks that no keyboard has.
  const find = (type: Intl.NumberFormatPartTypes) => parts.find((part) => part.type === type)?.value.replace(/\s/g, ' ')
  return { decimalSep: find('decimal'), currencySymbol: find('currency'), groupSymbol: find('group') }
}

/** A typed amount as a plain number with two decimals; a text that doesn't begin with a number stays as it is. */
export function transformInputText(text: string, { decimalSep, currencySymbol = '', groupSymbol = '' }: CurrencyMeta) {
  const withoutSymbol = text.replace(new RegExp(` ?[${currencySymbol}]+ ?`), '')
  const ungrouped = [...withoutSymbol].filter((character) => !groupSymbol.includes(character)).join('')
  const number = decimalSep ? joinDecimals(ungrouped.split(decimalSep)) : ungrouped
  const amount = parseFloat(number)
  return Number.isNaN(amount) ? number : amount.toFixed(2)
}

/** Of several decimal signs the last one counts. */
const joinDecimals = (parts: string[]) =>
  parts.length > 1 ? `${parts.slice(0, -1).join('')}.${parts[parts.length - 1]}` : parts.join('')
