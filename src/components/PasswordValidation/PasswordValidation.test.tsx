import { render, screen } from '@testing-library/react-native'
import { TestProviders as wrapper } from '../../utils/testProviders'
import { PasswordValidation } from '.'

test.each([
  ['nothing typed', '', []],
  ['blanks are special characters', '        ', ['8 or more characters', '1 special character']],
  ['accented letters are neither capital nor small', 'éÉéÉéÉé', ['1 special character']],
  [
    'every rule',
    'Sunny_42',
    ['8 or more characters', '1 uppercase letter', '1 lowercase letter', '1 number', '1 special character'],
  ],
])('a new password is checked while it is typed: %s', (_why, newPassword, met) => {
  render(<PasswordValidation newPassword={newPassword} />, { wrapper })
  expect(screen.getAllByLabelText(/, (not )?met$/)).toHaveLength(5)
  expect(screen.queryAllByLabelText(/, met$/).map(({ props }) => props.children)).toEqual(
    met.map((rule) => expect.stringMatching(`${rule}$`)),
  )
})
