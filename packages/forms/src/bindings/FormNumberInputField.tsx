/*
 * Ties NumberInputField to the form value of its name by passing the properties through
 * useTextFieldBinding.
 */
import { NumberInputField, type NumberInputFieldProps } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export const FormNumberInputField = (props: FormTextFieldBinding & NumberInputFieldProps) => (
  <NumberInputField {...useTextFieldBinding(props)} />
)
