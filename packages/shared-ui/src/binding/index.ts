export {
  bindCheckbox,
  bindCheckboxGroup,
  bindRadioGroup,
  bindSlider,
  bindStaticTextField,
  bindSwitch,
  type Bound,
  type BoundCheckboxGroupProps,
  type BoundCheckboxProps,
  type BoundRadioGroupProps,
  type BoundStaticTextFieldProps,
  type BoundSwitchProps,
} from './controls'
export {
  bindField,
  bindTextField,
  type BoundTextFieldProps,
  type FieldBinding,
  type FormFieldAccess,
  type FormFieldBinding,
  type FormTextFieldBinding,
  type TransformingFieldBinding,
} from './fieldBinding'
