import { ValidationError } from 'yup'
import { createPasswordSchema } from './schema'

const getMessages = async (currentPassword: string, newPassword: string, confirmedNewPassword = newPassword) => {
  const values = { currentPassword, newPassword, confirmedNewPassword }
  const failure: unknown = await createPasswordSchema()
    .validate(values, { abortEarly: false })
    .catch((error: unknown) => error)
  return failure instanceof ValidationError ? failure.errors : []
}

test.each([
  ['a password that meets all rules passes', ['Old-1234', 'New_1234'], []],
  ['an accented letter counts as special, not as a letter', ['Old-1234', 'Contraseñ4'], []],
  ['the old one again is refused', ['Old-1234', 'Old-1234'], ['Must be a new password']],
  [
    'each missing kind of character is named',
    ['Old-1234', 'sunflow3r'],
    ['Needs at least one special character', 'Needs at least one uppercase letter'],
  ],
  ['a slip in the repetition is refused', ['Old-1234', 'New_1234', 'New_1243'], ['Passwords do not match']],
] as const)('%s', async (_why, [current, next, repeated], messages) => {
  expect(await getMessages(current, next, repeated)).toEqual(messages)
})
