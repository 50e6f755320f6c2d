export { DatepickerField, type DatepickerFieldProps } from './DatepickerField'
