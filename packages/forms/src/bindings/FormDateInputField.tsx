/*
 * Ties the date input to a form field that holds a `DateObject`. Leaving the input marks the field
 * as touched, and Enter submits the form only when `submitOnEnter` is set.
 */
import type { DateObject } from '../dates/dateValues'
import { DateInputField, type DateInputFieldProps } from '../dates/DateInputField'
import { useSubmitForm } from '../form/accessors'
import { useFieldBinding, type FormTextFieldBinding } from './useFieldBinding'

type FormDateInputFieldProps = FormTextFieldBinding & Omit<DateInputFieldProps, 'value' | 'onChange'>

/** The form keeps the parts as they are typed; `yupDateObject` checks them. */
export function FormDateInputField({ submitOnEnter, ...props }: FormDateInputFieldProps) {
  const { value, setValue, touch, error, disabled } = useFieldBinding<DateObject>(props)
  const submit = useSubmitForm()
  // What stands before the spread can be replaced by the caller; `disabled`, `value` and
  // `onChange` come after it and stay with the form.
  return (
    <DateInputField
      error={error}
      onBlur={touch}
      onSubmitEditing={submitOnEnter ? submit : undefined}
      {...props}
      disabled={disabled}
      value={value}
      onChange={(next) => setValue(next)}
    />
  )
}
