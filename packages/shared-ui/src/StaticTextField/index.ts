export { StaticFieldBase, type StaticFieldBaseProps } from './StaticFieldBase'
export { StaticTextField, type StaticTextFieldProps } from './StaticTextField'
