/*
 * Ties date pickers to a form field, either as a finished component or as the parts for one built
 * by hand. Both take their value and setter from `useDateChoice`.
 */
import { useDatePickerField, type DateChoice, type DatePickerFieldOptions } from '@habitra/shared-ui'
import { DatePickerField, type DatePickerFieldProps } from '../dates/DatePickerField'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

/** Keeps a date, or with `valueAsDate` off its text. */
type Bound<Props> = FormFieldBinding & Omit<Props, keyof DateChoice> & { valueAsDate?: boolean }

function useDateChoice(props: FormFieldBinding & { valueAsDate?: boolean }) {
  // The field holds a date or its text, depending on `valueAsDate`; a value typed `never` fits
  // both branches below.
  const { value, setValue, error, disabled } = useFieldBinding<never>(props)
  // Only an explicit `false` chooses text; left out, the value is a date.
  const choice =
    props.valueAsDate === false
      ? { valueAsDate: false as const, value, onChangeDate: setValue }
      : { valueAsDate: true as const, value, onChangeDate: setValue }
  return { choice, error, disabled }
}

export function FormDatePickerField(props: Bound<DatePickerFieldProps>) {
  const { choice, error, disabled } = useDateChoice(props)
  return <DatePickerField error={error} {...props} {...choice} disabled={disabled} />
}

/** For a date picker that is put together by hand. */
export function useFormDatePickerField(options: Bound<DatePickerFieldOptions>) {
  const { choice, error, disabled } = useDateChoice(options)
  // `choice` follows the options, so the form's value and setter win over any that came with them.
  const { inputProps, ...parts } = useDatePickerField({ ...options, ...choice, disabled })
  return { ...parts, inputProps: { ...inputProps, error, disabled } }
}
