/*
 * Ties PhoneInputField to the form value of its name by passing the properties through
 * useTextFieldBinding.
 */
import { PhoneInputField, type PhoneInputFieldProps } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export const FormPhoneInputField = (props: FormTextFieldBinding & PhoneInputFieldProps) => (
  <PhoneInputField {...useTextFieldBinding(props)} />
)
