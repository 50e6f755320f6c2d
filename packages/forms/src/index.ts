export {
  Adornment,
  AnimatedTextInputFieldLabel,
  ColorInputField,
  CurrencyInputField,
  DateInputField as LegacyDateInputField,
  FieldSeparator,
  InputLabel,
  NumberInputField,
  PasswordInputField,
  TextareaField,
  TextInput,
  TextInputField,
  TextInputFieldBase,
  TextInputFieldHelperText,
  useAnimatedTextInputFieldLabel,
  useKeyPress,
  useTextInputAdornment,
  useTextInputAutocomplete,
  useTextInputEvents,
  useTextInputStyles,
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
export { FormDebug } from './form/FormDebug'
export { FormField, FormHelpers, type FormFieldRenderProps, type FormHelpersRenderProps } from './form/FormField'
export type { FormSubmitHelpers } from './form/store'
