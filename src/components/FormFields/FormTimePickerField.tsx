import { useFieldBinding, type FormFieldBinding } from '@habitra/forms'
import { TimePickerField, type TimePickerFieldProps } from './TimePickerField'

/** The form keeps the time as "HH:MM:SS", or the empty text. */
export function FormTimePickerField(props: FormFieldBinding & Omit<TimePickerFieldProps, 'value' | 'onChange'>) {
  const { value = '', setValue, touch, error, disabled } = useFieldBinding<string>(props)
  return (
    <TimePickerField error={error} onClose={touch} {...props} disabled={disabled} value={value} onChange={setValue} />
  )
}
