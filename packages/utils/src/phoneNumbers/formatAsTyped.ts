import { AsYouType, parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js/min'

export interface PhoneRegion {
  defaultCountry?: CountryCode
  /** For numbers without a country of their own. */
  defaultCallingCode?: string
}

/** The number as far as it is typed, grouped as in its country; once it is complete, with its calling code. */
export function formatAsTyped(text: string, { defaultCountry, defaultCallingCode }: PhoneRegion): string {
  const typed = new AsYouType({ defaultCountry, defaultCallingCode })
  const formatted = typed.input(text)
  const number = typed.isValid() ? parsePhoneNumberFromString(text, defaultCountry) : undefined
  return number?.formatInternational() ?? formatted
}
