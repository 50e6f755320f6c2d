import { useFormikFieldBinding, type FormFieldBinding } from '@habitra/shared-ui'
import { TimePickerField, type TimePickerFieldProps } from './TimePickerField'

/** The form keeps the time as "HH:MM:SS", or the empty text. */
export function FormikTimePickerField(props: FormFieldBinding & Omit<TimePickerFieldProps, 'value' | 'onChange'>) {
  const binding = useFormikFieldBinding<string>(props, { firstChange: 'touches' })
  const { value = '', setValue, touch, error, disabled } = binding
  return (
    <TimePickerField error={error} onClose={touch} {...props} disabled={disabled} value={value} onChange={setValue} />
  )
}
