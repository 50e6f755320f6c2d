/*
 * Ties the password field to its form and tells it when the form loads.
 */
import { PasswordInputField, type PasswordInputFieldProps } from '@habitra/shared-ui'
import { useIsFormLoading } from '../form/accessors'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export function FormPasswordInputField(props: FormTextFieldBinding & PasswordInputFieldProps) {
  const loading = useIsFormLoading()
  // `loading` stands before the spread, so a caller's own replaces it.
  return <PasswordInputField {...useTextFieldBinding({ loading, ...props })} />
}
