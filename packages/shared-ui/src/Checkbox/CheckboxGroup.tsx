import { useTheme } from '@habitra/tokens'
import type { ComponentType } from 'react'
import { useFieldState, type FieldProps } from '../field/fieldState'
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
  const { colors } = useTheme()
  const state = useFieldState({ required, requiredText, disabled, error })
  const isInvalid = state.status === 'invalid'
  return (
    <Component
      {...props}
      disabled={disabled}
      ariaRequired={state.isRequired}
      ariaInvalid={isInvalid}
      helperText={state.helperText ?? helperText}
      helperTextColor={isInvalid ? colors.inputHelperTextError : helperTextColor}
    />
  )
}
