export { TimeInputField, type TimeInputFieldProps } from './TimeInputField'
