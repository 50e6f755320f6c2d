import { useFormDatePickerField, useSetFieldTouched } from '@habitra/forms'
import { DateDrawerField, type DateDrawerFieldProps } from './DateDrawerField'

type FormDatePickerFieldProps = Omit<Parameters<typeof useFormDatePickerField>[0], 'onClose'> &
  Omit<DateDrawerFieldProps, 'picker' | 'error' | 'locale'>

/** Keeps a date in the form, or with `valueAsDate` off its text. */
export function FormDatePickerField(props: FormDatePickerFieldProps) {
  const setTouched = useSetFieldTouched(props.name)
  const picker = useFormDatePickerField({ ...props, onClose: () => setTouched(true) })
  return <DateDrawerField {...props} picker={picker} />
}
