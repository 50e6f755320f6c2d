/*
 * Ties the date input of the shared kit to its form as a text field, with callerWins set.
 */
import { DateInputField, type DateInputFieldProps, type FormTextOnly } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export const LegacyFormDateInputField = (props: FormTextFieldBinding & FormTextOnly<DateInputFieldProps>) => (
  <DateInputField {...useTextFieldBinding(props, { callerWins: true })} />
)
