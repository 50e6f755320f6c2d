import { password as rules } from '@habitra/utils'
import { boolean, object, ref, string } from 'yup'
import { auth } from '../../utils/strings'
import { localeStrings } from './strings'

export interface SignUpValues {
  zipCode: string
  password: string
  confirmPassword: string
  agreeToTerms: boolean
}

const zipCode = (message: string) => string().matches(/^[a-z\d\s-]*$/i, message)

/** Of a field's rules, the first that fails is shown. */
export function createSignUpSchema() {
  const texts = auth.localeStrings
  const passwordRules: [text: string, isMet: (text: string) => boolean][] = [
    [texts.new_pwd_min_chars, rules.checkLength],
    [texts.validation_1_special_char, rules.checkSpecialChar],
    [texts.validation_1_number, rules.checkHasNumber],
    [texts.validation_1_upper, rules.checkUpperCase],
    [texts.validation_1_lower, rules.checkLowerCase],
    [localeStrings.no_leading_space, rules.checkNoLeadingSpace],
  ]
  return object({
    // Whether it is the right one, or may be left out, is for the platform to judge.
    zipCode: zipCode(localeStrings.please_enter_valid_zip),
    password: passwordRules.reduce(
      (schema, [text, isMet]) => schema.test({ message: text, test: (typed = '') => isMet(typed) }),
      string().required(texts.enter_your_pwd),
    ),
    confirmPassword: string()
      .oneOf([ref('password')], texts.pwds_not_match)
      .required(texts.please_confirm_pwd),
    agreeToTerms: boolean().oneOf([true], texts.accept_tos),
  })
}

/** These messages are in English only. */
export const createZipSchema = () =>
  object({ zipCode: zipCode('Please enter a valid zip code').required('Please enter your zip code') })
