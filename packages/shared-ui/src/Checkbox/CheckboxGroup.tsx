import type { ComponentType } from 'react'
import type { FieldProps } from '../field/fieldState'
import { useGroupState } from '../field/useGroupState'
import { CheckboxGroupBase, type CheckboxGroupBaseProps } from './CheckboxGroupBase'

export interface CheckboxGroupProps<Value>
  extends
    Omit<FieldProps, 'loading'>,
    Omit<CheckboxGroupBaseProps<Value>, 'ariaRequired' | 'ariaInvalid' | 'disabled'> {
  /** Draws the group. */
  Component?: ComponentType<CheckboxGroupBaseProps<Value>>
}

/** A list of checkboxes whose value is the list of what is checked, in the order of checking. */
export function CheckboxGroup<Value>({
  required,
  requiredText,
  disabled,
  error,
  helperText,
  helperTextColor,
  Component = CheckboxGroupBase,
  ...props
}: CheckboxGroupProps<Value>) {
  const state = useGroupState({ required, requiredText, disabled, error, helperText, helperTextColor })
  return <Component {...props} {...state} />
}
