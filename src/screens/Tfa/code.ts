import type { TextInputProps } from 'react-native'
import { object, string } from 'yup'
import { localeStrings } from './strings'

export interface CodeValues {
  code: string
}

/** What a code looks like is up to the platform. */
export const createCodeSchema = () => object({ code: string().required(localeStrings.code_required) })

export const codeInput: TextInputProps = {
  autoCapitalize: 'none',
  autoComplete: 'one-time-code',
  autoCorrect: false,
  inputMode: 'numeric',
}
