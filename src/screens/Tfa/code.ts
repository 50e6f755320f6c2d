import { withoutGaps } from '@habitra/utils'
import { object, string } from 'yup'
import { localeStrings } from './strings'

export interface CodeValues {
  code: string
}

/** What a code looks like is up to the platform. */
export const createCodeSchema = () => object({ code: string().required(localeStrings.code_required) })

/** How a form asks for it. */
export const codeField = {
  name: 'code',
  submitOnEnter: true,
  transformValue: withoutGaps,
  textInputProps: { autoCapitalize: 'none', autoComplete: 'one-time-code', autoCorrect: false, inputMode: 'numeric' },
} as const
