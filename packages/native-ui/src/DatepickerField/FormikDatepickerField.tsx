import { useFormikFieldBinding, type FormFieldBinding } from '@habitra/shared-ui'
import { useField } from 'formik'
import { DatepickerField, type DatepickerFieldProps } from './DatepickerField'

type FormikDatepickerFieldProps = FormFieldBinding &
  Omit<DatepickerFieldProps, 'value' | 'valueAsDate' | 'onChangeDate'>

/** The form keeps the date as the field shows it, or the empty text. An error is shown at once. */
export function FormikDatepickerField(props: FormikDatepickerFieldProps) {
  const { value, setValue, touch, disabled } = useFormikFieldBinding<string>(props)
  const [, { error }] = useField(props.name)
  return (
    <DatepickerField
      error={error}
      onClose={touch}
      {...props}
      disabled={disabled}
      valueAsDate={false}
      value={value}
      onChangeDate={(date = '') => setValue(date)}
    />
  )
}
