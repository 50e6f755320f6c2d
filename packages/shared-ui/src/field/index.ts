export { Adornment } from './Adornment'
export { AnimatedTextInputFieldLabel, useAnimatedTextInputFieldLabel } from './AnimatedTextInputFieldLabel'
export {
  CheckboxLabel,
  CheckboxLabel as RadioLabel,
  CheckboxLabel as SwitchLabel,
  CheckboxLabel as UploadFieldLabel,
} from './CheckboxLabel'
export { getFieldAria, getFieldState, type FieldProps, type FieldState, type FieldStatus } from './fieldState'
export { InputLabel } from './InputLabel'
export { FormRefusals, ShowMessage } from './refusedForm'
export { TextInputFieldHelperText } from './TextInputFieldHelperText'
export { useTextInputAdornment, type AdornmentComponent } from './useTextInputAdornment'
export { useTextInputStyles } from './useTextInputStyles'
