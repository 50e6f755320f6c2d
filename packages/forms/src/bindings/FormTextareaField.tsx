/*
 * Ties the text area to its form through useTextFieldBinding, with callerWins set and a value
 * transformation allowed among its properties.
 */
import { TextareaField, type TextInputFieldProps } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormFieldBinding, type TransformingFieldBinding } from './useFieldBinding'

type FormTextareaFieldProps = FormFieldBinding & TransformingFieldBinding & TextInputFieldProps

export const FormTextareaField = (props: FormTextareaFieldProps) => (
  <TextareaField {...useTextFieldBinding(props, { callerWins: true })} />
)
