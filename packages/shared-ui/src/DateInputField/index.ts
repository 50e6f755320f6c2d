export { DateInputField, type DateInputFieldProps } from './DateInputField'
