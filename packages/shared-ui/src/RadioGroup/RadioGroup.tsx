import type { ComponentType } from 'react'
import type { FieldProps } from '../field/fieldState'
import { useGroupState } from '../field/useGroupState'
import { RadioGroupBase, type RadioGroupBaseProps } from './RadioGroupBase'

export interface RadioGroupProps<Value>
  extends Omit<FieldProps, 'loading'>, Omit<RadioGroupBaseProps<Value>, 'ariaRequired' | 'ariaInvalid' | 'disabled'> {
  /** Draws the group. */
  Component?: ComponentType<RadioGroupBaseProps<Value>>
}

/** One choice out of several, with all of them in sight. */
export function RadioGroup<Value>({
  required,
  requiredText,
  disabled,
  error,
  helperText,
  helperTextColor,
  Component = RadioGroupBase,
  ...props
}: RadioGroupProps<Value>) {
  const state = useGroupState({ required, requiredText, disabled, error, helperText, helperTextColor })
  return <Component {...props} {...state} />
}
