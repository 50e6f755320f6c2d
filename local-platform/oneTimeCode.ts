import { createHmac, randomInt } from 'node:crypto'

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567'
const stepSeconds = 30

export const newSecret = () => Array.from({ length: 32 }, () => alphabet[randomInt(alphabet.length)]).join('')

const fromBase32 = (secret: string) => {
  const bits = Array.from(secret, (letter) => alphabet.indexOf(letter).toString(2).padStart(5, '0')).join('')
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => parseInt(byte, 2)))
}

/** The six digits that an authenticator app shows for the secret (RFC 6238). */
export function currentCode(secret: string, at = Date.now()): string {
  const counter = Buffer.alloc(8)
  counter.writeBigUInt64BE(BigInt(Math.floor(at / 1000 / stepSeconds)))
  const digest = createHmac('sha1', fromBase32(secret)).update(counter).digest()
  const offset = digest.readUInt8(digest.length - 1) & 15
  return String((digest.readUInt32BE(offset) & 0x7fffffff) % 1_000_000).padStart(6, '0')
}

/** The code before the current one counts too: typing takes time. */
export const isCurrentCode = (secret: string, code: string) =>
  [0, stepSeconds * 1000].some((ago) => currentCode(secret, Date.now() - ago) === code)
