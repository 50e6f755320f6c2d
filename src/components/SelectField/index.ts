export { FormSelectField } from './FormSelectField'
export { SelectField, type SelectFieldProps } from './SelectField'
