import { parsePhoneNumberFromString } from 'libphonenumber-js/min'

function readPhone(phone: string, callingCode: string) {
  const number = phone.startsWith(callingCode) ? `+${phone}` : phone
  const parsed = parsePhoneNumberFromString(number.startsWith('+') ? number : `+${callingCode}${number}`)
  return parsed?.isValid() ? parsed : undefined
}

/** With "+" and the calling code, grouped as in its country; nothing for a number that isn't valid. */
export const formatInternationalPhone = (phone: string, callingCode = '1'): string | undefined =>
  readPhone(phone, callingCode)?.formatInternational()

/** As written within its country; nothing for a number that isn't valid. */
export const formatLocalizedInternationalPhone = (phone: string, callingCode = '1'): string | undefined =>
  readPhone(phone, callingCode)?.formatNational()
