/*
 * Checks the fixed US layout, which only counts digits, and the international and national
 * layouts, which need a valid number.
 */
import { formatInternationalPhone, formatLocalizedInternationalPhone } from './phone'
import { formatPhone } from './usPhone'

// Digits are cut by position, three, three and the rest, so seven of them end in a group of one.
// '213-373-4253' has twelve characters, one more than the layout accepts, and comes back
// untouched.
test.each([
  ['ten digits', '2133734253', '(213) 373-4253'],
  ['the calling code is dropped', '12133734253', '(213) 373-4253'],
  ['a longer text stays', '213-373-4253', '213-373-4253'],
  ['seven digits', '3734253', '(373) 425-3'],
  ['nothing', undefined, undefined],
])('US layout: %s', (_why, phone, text) => {
  expect(formatPhone(phone)).toBe(text)
})

// A number that brings its own plus overrides the calling code passed with it.
test.each([
  ['without a calling code', '2133734253', undefined, '+1 213 373 4253', '(213) 373-4253'],
  ['with a calling code but no plus', '12133734253', '1', '+1 213 373 4253', '(213) 373-4253'],
  ['of another country', '612345678', '34', '+34 612 34 56 78', '612 34 56 78'],
  ['of another country than the code', '+34612345678', '1', '+34 612 34 56 78', '612 34 56 78'],
  ['too short', '21337', '1', undefined, undefined],
  ['no number', 'call me', '1', undefined, undefined],
])('a number %s', (_why, phone, callingCode, international, national) => {
  expect(formatInternationalPhone(phone, callingCode)).toBe(international)
  expect(formatLocalizedInternationalPhone(phone, callingCode)).toBe(national)
})
