import { password } from './password'

test.each([
  ['one of each kind', 'abcdeF1!', undefined, true],
  ['too short', 'abcdF1!', undefined, false],
  ['no capital', 'abcdef1!', undefined, false],
  ['no small letter', 'ABCDEF1!', undefined, false],
  ['no digit', 'abcdeFg!', undefined, false],
  ['nothing special', 'abcdeF12', undefined, false],
  ['a leading blank', ' abcdeF1!', undefined, false],
  ['a leading tab is allowed', '\tabcdeF1!', undefined, true],
  ['the policy asks for more', 'abcdeF1!', { minNumbers: 2 }, false],
  ['the policy asks for less', 'abcF1', { minLength: 5, minSpecialChars: 0 }, true],
])('a new password: %s', (_why, text, rules, valid) => {
  expect(password.validateForm(text, text, rules)).toBe(valid)
})

test('both entries have to be equal and filled', () => {
  expect(password.checkSamePasswords('abcdeF1!', 'abcdeF1?')).toBe(false)
  expect(password.checkSamePasswords('', '')).toBe(false)
})

test.each([
  ['blank, underscore and accented letter are special', password.checkSpecialChar(' _é', 3), true],
  ['characters of two lines are not added up', password.checkUpperCase('A\nB', 2), false],
  ['a single one may stand in any line', password.checkUpperCase('a\nB'), true],
  ['none asked for', password.checkLowerCase('', 0), true],
])('%s', (_why, met, expected) => {
  expect(met).toBe(expected)
})
