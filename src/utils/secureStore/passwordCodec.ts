import { getPhoneSystem } from '@habitra/utils'

/**
 * Some Android phones hand back secrets with stray line breaks and blanks inside. There a password is stored in a form
 * that needs neither, so that reading can drop whatever doesn't belong.
 */
export const HEADER = 'data:application/x-www-form-urlencoded,password='

const strip = (text: string) => text.replace(/[^\w.~%:+/;=,-]/g, '')
const isPrintable = (text: string) => /^[\x20-\x7e\xa0-\xff]*$/.test(text)

export class KeychainPasswordNotEncodedError extends Error {
  name = 'KeychainPasswordNotEncodedError'
  code = 'KeychainPasswordNotEncodedError'
  /** Whether the text can stand as a password stored before there was an encoded form. */
  safe: boolean

  constructor(text: string) {
    super('Retrieved data from Keychain but no data header is present')
    this.safe = isPrintable(text)
  }
}

export class KeychainPasswordDecodeError extends Error {
  name = 'KeychainPasswordDecodeError'
  code = 'KeychainPasswordDecodeError'

  constructor(cause: unknown) {
    super(`Retrieved data from Keychain with data header but failed to decode:\n${cause}`, { cause })
  }
}

export const encodePassword = (text: string) =>
  getPhoneSystem() === 'android'
    ? HEADER +
      encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
    : text

export const isPasswordEncoded = (text: string) => getPhoneSystem() === 'android' && strip(text).startsWith(HEADER)

export function decodePassword(text: string) {
  if (getPhoneSystem() !== 'android') return text
  if (!isPasswordEncoded(text)) throw new KeychainPasswordNotEncodedError(text)
  try {
    return decodeURIComponent(strip(text).slice(HEADER.length))
  } catch (error) {
    throw new KeychainPasswordDecodeError(error)
  }
}
