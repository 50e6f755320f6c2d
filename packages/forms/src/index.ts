export {
  ColorInputField,
  CurrencyInputField,
  DateInputField as LegacyDateInputField,
  NumberInputField,
  PasswordInputField,
  TextareaField,
  TextInputField,
} from '@habitra/shared-ui'
export { FormColorInputField } from './bindings/FormColorInputField'
export { FormCurrencyInputField } from './bindings/FormCurrencyInputField'
export { FormNumberInputField } from './bindings/FormNumberInputField'
export { FormPasswordInputField } from './bindings/FormPasswordInputField'
export { FormTextareaField } from './bindings/FormTextareaField'
export { FormTextInputField } from './bindings/FormTextInputField'
export { LegacyFormDateInputField } from './bindings/LegacyFormDateInputField'
export * from './form/accessors'
export { Form } from './form/Form'
export type { FormSubmitHelpers } from './form/store'
