export { Checkbox, type CheckboxProps } from './Checkbox'
export { CheckboxBase, type CheckboxBaseProps, type CheckboxHandle, type CheckedState } from './CheckboxBase'
export { CheckboxGroup, type CheckboxGroupProps } from './CheckboxGroup'
export { CheckboxGroupBase, type CheckboxGroupBaseProps, type CheckboxGroupItem } from './CheckboxGroupBase'
