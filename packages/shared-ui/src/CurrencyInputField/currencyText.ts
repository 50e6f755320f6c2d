export interface CurrencyMeta {
  decimalSep?: string
  currencySymbol?: string
  groupSymbol?: string
}

/** The signs with which a locale writes amounts of a currency. */
export function getCurrencyMeta({ locale, currency }: { locale: string; currency: string }): CurrencyMeta {
  // Read off an example, as iPhones don't tell the parts. Some languages write blanks that no keyboard has.
  const example = new Intl.NumberFormat(locale, { style: 'currency', currency }).format(15000.5).replace(/\s/g, ' ')
  const [, before = '', groupSymbol, decimalSep, after = ''] = /^(\D*)15(\D)?00\d(?:(\D)\d+)?(\D*)$/.exec(example) ?? []
  return { decimalSep, currencySymbol: (before + after).trim(), groupSymbol }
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
