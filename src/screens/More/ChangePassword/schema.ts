import { password as rules } from '@habitra/utils'
import { object, string, type TestContext } from 'yup'
import { auth } from '../../../utils/strings'

export interface PasswordValues {
  currentPassword: string
  newPassword: string
  confirmedNewPassword: string
}

/** A rule that a password has to meet beside the other fields. */
const beside = (message: string, isMet: (typed: string, values: PasswordValues) => boolean) => ({
  message,
  test: (typed = '', { parent }: TestContext) => isMet(typed, parent as PasswordValues),
})

/** Of a field's rules, the first that fails is shown. */
export function createPasswordSchema() {
  const texts = auth.localeStrings
  return object({
    currentPassword: string().required(texts.current_pwd_required),
    newPassword: string()
      .required(texts.new_pwd_required)
      .test(beside(texts.new_pwd_min_chars, (typed) => rules.checkLength(typed)))
      .test(beside(texts.new_pwd_special_char, (typed) => rules.checkSpecialChar(typed)))
      .test(beside(texts.new_pwd_one_num, (typed) => rules.checkHasNumber(typed)))
      .test(beside(texts.new_pwd_uppercase, (typed) => rules.checkUpperCase(typed)))
      .test(beside(texts.new_pwd_lowercase, (typed) => rules.checkLowerCase(typed)))
      .test(beside(texts.pwd_must_be_new, (typed, { currentPassword }) => typed !== currentPassword)),
    confirmedNewPassword: string()
      .required(texts.confirm_new_pwd_required)
      .test(beside(texts.pwds_not_match, (typed, { newPassword }) => typed === newPassword)),
  })
}
