/*
 * Ties the typed and the picked time to a TimeValue in the form. Both give way to a caller's error
 * and touch handler, which are spread later, but not to its disabled flag, which the binding has
 * already taken in.
 */
import type { TimeValue } from '../dates/timeSchema'
import { useIsFormLoading } from '../form/accessors'
import { TimeInputField, type TimeInputFieldProps } from '../times/TimeInputField'
import { TimePickerField, type TimePickerFieldProps } from '../times/TimePickerField'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

/**
 * The form supplies value and onChange, so a caller cannot pass them.
 */
type Bound<Props> = FormFieldBinding & Omit<Props, 'value' | 'onChange'>

/** The form keeps the parts as they are typed; `yupTime` checks them. */
export function FormTimeInputField(props: Bound<TimeInputFieldProps>) {
  const { value, setValue, touch, error, disabled } = useFieldBinding<TimeValue>(props)
  return (
    <TimeInputField error={error} onBlur={touch} {...props} disabled={disabled} value={value} onChange={setValue} />
  )
}

export function FormTimePickerField(props: Bound<TimePickerFieldProps>) {
  // The picker counts as touched when it closes, not on blur.
  const { value, setValue, touch, error, disabled } = useFieldBinding<TimeValue>(props)
  const isLoading = useIsFormLoading()
  return (
    <TimePickerField
      error={error}
      loading={isLoading}
      onClose={touch}
      {...props}
      disabled={disabled}
      value={value}
      onChange={setValue}
    />
  )
}
