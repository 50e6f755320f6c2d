export { FormikTimePickerField } from './FormikTimePickerField'
export { TimePicker, type TimePickerProps } from './TimePicker'
export { TimePickerField, type TimePickerFieldProps } from './TimePickerField'
export { useTimePickerField } from './useTimePickerField'
