import { type ValidationError } from 'yup'
import { createSignUpSchema, type SignUpValues } from './schemas'

const valid: SignUpValues = { zipCode: '', password: 'Sunny_42', confirmPassword: 'Sunny_42', agreeToTerms: true }
const both = (password: string) => ({ password, confirmPassword: password })

test.each<[string, Partial<SignUpValues>, string[]]>([
  ['an underscore is a special character, and a zip code may be left out', {}, []],
  ['a zip code of letters', { zipCode: 'K1A 0B1' }, []],
  ['no zip code', { zipCode: '787_01' }, ['Please enter a valid zip code']],
  ['nothing typed', both(''), ['Please enter your password', 'Please confirm your password']],
  ['too short', both('Sun_42'), ['Needs a minimum of 8 characters']],
  ['an accented letter is special, but no capital', both('éunny420'), ['Must contain 1 uppercase letter']],
  ['a space in front', both(' Sunny42'), ['Must not begin with a space']],
  ['no confirmation', { confirmPassword: '' }, ['Passwords do not match']],
  ['the terms are open', { agreeToTerms: false }, ['You must accept the terms of service']],
])('the first rule that fails is told: %s', async (_why, change, messages) => {
  const failures = await createSignUpSchema()
    .validate({ ...valid, ...change }, { abortEarly: false })
    .then(
      () => [],
      (error: ValidationError) => error.inner,
    )
  const first = new Map(failures.toReversed().map(({ path, message }) => [path, message]))
  expect([...first.values()].toSorted()).toEqual(messages.toSorted())
})
