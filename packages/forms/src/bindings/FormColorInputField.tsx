/*
 * Ties the shared color text field to a form field.
 */
import { ColorInputField, type TextInputFieldProps } from '@habitra/shared-ui'
import { useFieldError } from '../form/accessors'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export function FormColorInputField(props: FormTextFieldBinding & TextInputFieldProps) {
  const error = useFieldError(props.name)
  // `error` stands before the props, so an error passed by the caller replaces the form's.
  return <ColorInputField {...useTextFieldBinding({ error, ...props }, { callerWins: true })} />
}
