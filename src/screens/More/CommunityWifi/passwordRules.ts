import { password } from '@habitra/utils'
import { object, string, type TestContext } from 'yup'
import { auth } from '../../../utils/strings'
import type { CommunityWifiRecord } from '../../../utils/units'
import { localeStrings, type TextKey } from './strings'

type Requirements = CommunityWifiRecord['password_requirements']
type PasswordRequirement = NonNullable<Requirements>[number]
type Kind = PasswordRequirement['requirement']

export interface PasswordValues {
  newPassword: string
  confirmPassword: string
}

interface Rule {
  /** Where the platform gives no number. */
  usualCount: number
  isMet: (typed: string, count: number) => boolean
  /** For one, and for more. */
  texts: [TextKey, TextKey]
}

const rules: Record<Kind, Rule> = {
  min_length: {
    usualCount: 12,
    isMet: password.checkLength,
    texts: ['must_be_min_number_chars', 'must_be_min_number_chars'],
  },
  upper_case_chars: {
    usualCount: 1,
    isMet: password.checkUpperCase,
    texts: ['at_least_value_uppercase_singular', 'at_least_value_uppercase_plural'],
  },
  number_chars: {
    usualCount: 1,
    isMet: password.checkHasNumber,
    texts: ['at_least_value_num_singular', 'at_least_value_num_plural'],
  },
  special_chars: {
    usualCount: 1,
    isMet: password.checkSpecialChar,
    texts: ['at_least_value_special_char_singular', 'at_least_value_special_char_plural'],
  },
  beginning_space: {
    usualCount: 1,
    isMet: password.checkNoLeadingSpace,
    texts: ['no_space_before_password', 'no_space_before_password'],
  },
}

/** The platform may know kinds that this version doesn't: it judges those itself. */
const isKnown = (rule: { requirement: string } | null) => rule !== null && Object.hasOwn(rules, rule.requirement)

/** Undefined without a list that can be read: then the usual rules hold. */
const getKnown = (requirements: Requirements) =>
  Array.isArray(requirements) ? requirements.filter(isKnown) : undefined

const usualKinds: Kind[] = ['min_length', 'upper_case_chars', 'number_chars', 'special_chars', 'beginning_space']

/** What the list below the fields says, and whether a password meets it. */
export const generatePasswordRequirements = (requirements: Requirements) =>
  (getKnown(requirements) ?? usualKinds.map((requirement) => ({ requirement, value: undefined }))).map(
    ({ requirement, value }) => {
      const { usualCount, isMet, texts } = rules[requirement]
      const count = value ?? usualCount
      return {
        requirement,
        count: value,
        validation: localeStrings.formatString(localeStrings[texts[count > 1 ? 1 : 0]], count),
        isMet: (typed: string) => isMet(typed, count),
      }
    },
  )

/** Of a field's rules, the first that fails is shown. */
export function generatePasswordYupValidation(requirements: Requirements) {
  const texts = auth.localeStrings
  return object({
    newPassword: (getKnown(requirements) ?? getUsualRequirements()).reduce(
      (schema, { message, ...rule }) => schema.test({ message, test: (typed = '') => isAccepted(typed, rule) }),
      string().required(texts.new_pwd_required),
    ),
    confirmPassword: string()
      .required(texts.confirm_pwd_required)
      .test({
        message: texts.pwd_must_match,
        test: (typed, { parent }: TestContext) => typed === (parent as PasswordValues).newPassword,
      }),
  })
}

function getUsualRequirements(): PasswordRequirement[] {
  const { min_12_chars, min_1_num, min_1_uppercase, min_1_special_char } = auth.localeStrings
  return [
    { requirement: 'min_length', value: 12, message: min_12_chars },
    { requirement: 'number_chars', value: 1, message: min_1_num },
    { requirement: 'upper_case_chars', value: 1, message: min_1_uppercase },
    { requirement: 'special_chars', value: 1, message: min_1_special_char },
    { requirement: 'beginning_space', value: 1, message: localeStrings.no_space_before_password },
  ]
}

function isAccepted(typed: string, { requirement, value }: Omit<PasswordRequirement, 'message'>) {
  // Pasted, a password can begin with a tab or hold a line break, too.
  if (requirement === 'beginning_space') return !/^\s|[\n\r\u2028\u2029]/.test(typed)
  const { isMet, usualCount } = rules[requirement]
  return isMet(typed, value ?? usualCount)
}
