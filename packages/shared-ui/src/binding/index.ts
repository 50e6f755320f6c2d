export {
  bindCheckbox,
  bindCheckboxGroup,
  bindRadioGroup,
  bindSlider,
  bindStaticTextField,
  bindSwitch,
  bindWeekdayPicker,
  type Bound,
  type BoundCheckboxGroupProps,
  type BoundCheckboxProps,
  type BoundRadioGroupProps,
  type BoundStaticTextFieldProps,
  type BoundSwitchProps,
  type BoundWeekdayPickerProps,
} from './controls'
export {
  bindField,
  type BoundTextFieldProps,
  type FieldBinding,
  type FormFieldAccess,
  type FormFieldBinding,
  type FormTextFieldBinding,
  type FormTextOnly,
  type TransformingFieldBinding,
  useBoundTextField,
} from './fieldBinding'
export {
  useBoundFileUploadField,
  useBoundImageUploadField,
  type BoundFileUploadFieldProps,
  type BoundImageUploadFieldProps,
} from './uploads'
