/*
 * Ties the two date range fields, typed and picked, to a form field that holds a `DateRangeValue`.
 * Both get their props from `useRangeBinding` and differ only in the component they render.
 */
import { DateRangeInputField, type DateRangeInputFieldProps } from '../dates/DateRangeInputField'
import { DateRangePickerField, type DateRangePickerFieldProps } from '../dates/DateRangePickerField'
import type { DateRangeValue } from '../dates/dateValues'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type Bound<Props> = FormFieldBinding & Omit<Props, 'value' | 'onChange'>

/** The form keeps the parts as they are typed; `yupDateRangeObject` checks them. */
function useRangeBinding<Props extends FormFieldBinding>(props: Props) {
  const { value, setValue, touch, error, disabled } = useFieldBinding<DateRangeValue>(props)
  // The caller's props may replace `error` and `onBlur`, but not what follows them. The setter is
  // wrapped so that it receives the new range and no further argument.
  return { error, onBlur: touch, ...props, disabled, value, onChange: (next: DateRangeValue) => setValue(next) }
}

export const FormDateRangeInputField = (props: Bound<DateRangeInputFieldProps>) => (
  <DateRangeInputField {...useRangeBinding(props)} />
)

export const FormDateRangePickerField = (props: Bound<DateRangePickerFieldProps>) => (
  <DateRangePickerField {...useRangeBinding(props)} />
)
