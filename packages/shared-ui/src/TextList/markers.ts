import { otherwise } from '@habitra/utils'

export type Numbering = 'numeric' | 'upperAlpha' | 'lowerAlpha' | 'upperRoman' | 'lowerRoman'

/** What stands before the dot of the item in this position, which counts from 1. */
export function getMarker(type: Numbering, position: number) {
  switch (type) {
    case 'numeric':
      return String(position)
    case 'upperAlpha':
      return letterize(position)
    case 'lowerAlpha':
      return letterize(position).toLowerCase()
    case 'upperRoman':
      return romanize(position)
    case 'lowerRoman':
      return romanize(position).toLowerCase()
    default:
      return otherwise(type, String(position))
  }
}

/** A to Z, then AA, BB to ZZ, then AAA. */
const letterize = (n: number) =>
  'ABCDEFGHIJKLMNOPQRSTUVWXYZ'.charAt((n - 1) % 26).repeat(Math.max(0, Math.ceil(n / 26)))

const numerals = {
  M: 1000,
  CM: 900,
  D: 500,
  CD: 400,
  C: 100,
  XC: 90,
  L: 50,
  XL: 40,
  X: 10,
  IX: 9,
  V: 5,
  IV: 4,
  I: 1,
}

function romanize(n: number) {
  let rest = Math.max(0, n)
  return Object.entries(numerals)
    .map(([numeral, value]) => {
      const count = Math.floor(rest / value)
      rest %= value
      return numeral.repeat(count)
    })
    .join('')
}
