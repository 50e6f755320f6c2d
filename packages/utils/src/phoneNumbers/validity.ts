import { AsYouType, isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/** Written with "+" and the country's calling code. */
export function isInternationalPhone(text: string): boolean {
  const typed = new AsYouType()
  typed.input(text)
  return typed.isInternational() && typed.isValid() && parsePhoneNumberFromString(text)?.isValid() === true
}

/** Undefined for a region without phone numbers of its own. */
export const isPhoneOfRegion = (text: string, region: string): boolean | undefined =>
  isSupportedCountry(region) ? parsePhoneNumberFromString(text, region)?.isValid() === true : undefined
