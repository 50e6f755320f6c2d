export { DatepickerField, type DatepickerFieldProps } from './DatepickerField'
export { FormikDatepickerField } from './FormikDatepickerField'
