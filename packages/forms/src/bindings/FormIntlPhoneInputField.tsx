/*
 * Ties IntlPhoneInputField to the form value of its name by passing the properties through
 * useTextFieldBinding.
 */
import { IntlPhoneInputField, type IntlPhoneInputFieldProps } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export const FormIntlPhoneInputField = (props: FormTextFieldBinding & IntlPhoneInputFieldProps) => (
  <IntlPhoneInputField {...useTextFieldBinding(props)} />
)
