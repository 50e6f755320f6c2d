import { getCountryCallingCode, parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js/min'
import { countries } from './countries'

export type CountryKey = keyof typeof countries

export interface CountryEntry {
  slug: CountryKey
  name: string
  callingCode: string
  countryCode: CountryCode
}

const keys = Object.keys(countries) as CountryKey[]

/** With its name in the language of the app. */
export function getCountryEntry(slug: CountryKey, language: string): CountryEntry {
  const { countryCode, english, spanish } = countries[slug]
  const name = language.startsWith('es') ? spanish : english
  return { slug, name, callingCode: getCallingCode(slug), countryCode }
}

export const getCountryEntries = (language: string) => keys.map((slug) => getCountryEntry(slug, language))

export const getCallingCode = (country: CountryKey): string => getCountryCallingCode(countries[country].countryCode)

/** The key of the country with both codes, if there is one. */
export const getCountryName = (codes: { callingCode: string; countryCode: string }) =>
  keys.find((key) => countries[key].countryCode === codes.countryCode && getCallingCode(key) === codes.callingCode)

/** The number that the text is when it is complete and written with "+" and a calling code. */
function readNumber(text: string) {
  const number = text.startsWith('+') ? parsePhoneNumberFromString(text, { extract: false }) : undefined
  return number?.isValid() ? number : undefined
}

const formatComplete = (text: string) => readNumber(text)?.formatInternational() ?? text

/** What a message can be sent to: an extension is for people who dial, and its digits would make another number. */
export function withoutExtension(text: string): string {
  const number = text.replace(/[a-zа-я;,#~].*$/i, '').trimEnd()
  return readNumber(number) ? number : text
}

/** Where a complete number belongs; nothing for one without a country, such as a number free of charge everywhere. */
export function getPhoneMeta(text: string) {
  const { countryCallingCode: callingCode, country: countryCode } = readNumber(text) ?? {}
  return callingCode && countryCode ? { callingCode, countryCode } : undefined
}

/** The number for the field's owner, from what stands in the field after a change. */
export function transformInputText(
  text: string,
  { curCountry, pasteEvent }: { curCountry: CountryKey; pasteEvent: boolean },
): string {
  const callingCode = `+${getCallingCode(curCountry)}`
  // A phone fills in and pastes without a word, and what has a "+" takes no second calling code.
  const isWhole = pasteEvent || /^\W*\+/.test(text)
  const number = isWhole
    ? transformPastedText(text, { curCountry })
    : formatComplete(callingCode + text.replace(marks, ''))
  // Nobody could delete it: the field looks empty.
  return number.trim() === callingCode ? '' : number
}

/** Of the direction of writing: contacts are copied with them around the number, where nobody sees them. */
const marks = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g

export function transformPastedText(text: string, { curCountry }: { curCountry: CountryKey }): string {
  const number = text.replace(/[^+\da-z]/gi, '')
  if (number.startsWith('+')) return formatComplete(number)
  const callingCode = getCallingCode(curCountry)
  return formatComplete(callingCode === '1' && number.startsWith('1') ? `+${number}` : `+${callingCode}${number}`)
}

/** The part of the number that stands beside its calling code. */
export function transformValueToInputValue(value: string, { curCountry }: { curCountry: CountryKey }): string {
  const meta = getPhoneMeta(value)
  const callingCode = meta?.callingCode ?? getCallingCode(curCountry)
  return (meta ? formatComplete(value) : value).replace(new RegExp(`\\+${callingCode} ?`), '')
}
