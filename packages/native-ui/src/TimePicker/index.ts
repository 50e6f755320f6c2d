export { FormikTimePickerField } from './FormikTimePickerField'
export { TimePicker } from './TimePicker'
export { TimePickerField, type TimePickerFieldProps } from './TimePickerField'
