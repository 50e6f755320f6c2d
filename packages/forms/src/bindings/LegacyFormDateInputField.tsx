import { DateInputField, type DateInputFieldProps } from '@habitra/shared-ui'
import type { TextInputProps } from 'react-native'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

interface LegacyFormDateInputFieldProps extends FormTextFieldBinding, Omit<DateInputFieldProps, 'disabled'> {
  textInputProps?: Omit<TextInputProps, 'value' | 'onChangeText'>
}

export const LegacyFormDateInputField = (props: LegacyFormDateInputFieldProps) => (
  <DateInputField {...useTextFieldBinding(props, { callerWins: true })} />
)
