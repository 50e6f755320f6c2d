import { DateInputField, type DateInputFieldProps } from '@habitra/shared-ui'
import { useTextFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

export const LegacyFormDateInputField = (props: FormTextFieldBinding & DateInputFieldProps) => (
  <DateInputField {...useTextFieldBinding(props)} />
)
