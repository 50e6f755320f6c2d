import type { CommunityWifiRecord } from '../../../utils/units'
import { generatePasswordRequirements, generatePasswordYupValidation } from './passwordRules'

type Requirements = CommunityWifiRecord['password_requirements']

const getMessages = async (requirements: Requirements, newPassword: string, confirmPassword = newPassword) => {
  const check = generatePasswordYupValidation(requirements).validate({ newPassword, confirmPassword })
  return check.then(
    () => [],
    ({ errors }: { errors: string[] }) => errors,
  )
}
const getMissed = (requirements: Requirements, typed: string) =>
  generatePasswordRequirements(requirements).flatMap(({ validation, isMet }) => (isMet(typed) ? [] : [validation]))

const rule = (requirement: string, value?: number) => ({ requirement, value, message: requirement }) as never

test.each<[string, Requirements, string, string[], string[]]>([
  ['the usual rules', undefined, 'Sunny days_1', [], []],
  [
    'the usual rules refuse a leading space, too',
    undefined,
    ' Sunny days1',
    ['Cannot include a space before password'],
    ['Cannot include a space before password'],
  ],
  [
    'an accented capital is a special character',
    undefined,
    'Ésunnydays12',
    ['Needs at least one uppercase letter'],
    ['Must contain 1 upper case letter'],
  ],
  ["the platform's count and message", [rule('number_chars', 2)], 'a1', ['number_chars'], ['Must contain 2 numbers']],
  ['without a count', [rule('min_length')], 'Sunny', ['min_length'], ['Must be 12 or more characters']],
  ['no rules at all', [], ' ', [], []],
  ['a rule from a later version, and one that is none', [rule('no_emoji', 1), null as never], 'a', [], []],
  ['a text in place of the rules', 'none' as never, 'Sunny days_1', [], []],
  ['a pasted tab', [rule('beginning_space', 1)], '\ta', ['beginning_space'], []],
])('%s', async (_why, requirements, typed, messages, missed) => {
  expect(await getMessages(requirements, typed)).toEqual(messages)
  expect(getMissed(requirements, typed)).toEqual(missed)
})

test('both entries have to be there and the same', async () => {
  expect(await getMessages([], 'a', 'b')).toEqual(['Passwords must match'])
  expect(await getMessages([], 'a', '')).toEqual(['Confirm password is required'])
  expect(await getMessages([], '')).not.toEqual([])
})
