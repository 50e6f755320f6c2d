/*
 * Ties the shared currency field to a form field through the binding for text fields.
 */
import { CurrencyInputField, type CurrencyInputFieldProps } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export const FormCurrencyInputField = (props: FormTextFieldBinding & CurrencyInputFieldProps) => (
  <CurrencyInputField {...useTextFieldBinding(props)} />
)
