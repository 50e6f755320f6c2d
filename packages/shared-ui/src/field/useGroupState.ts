import { useTheme } from '@habitra/tokens'
import { useFieldState, type FieldProps } from './fieldState'

interface GroupFieldProps extends Omit<FieldProps, 'loading'> {
  /** What the line below says when the state has nothing to say. */
  helperText?: string
  helperTextColor?: string
}

/** For several small controls that make one field: what their group has to know of the field's state. */
export function useGroupState({ helperText, helperTextColor, ...field }: GroupFieldProps) {
  const { colors } = useTheme()
  const state = useFieldState(field)
  const isInvalid = state.status === 'invalid'
  return {
    disabled: field.disabled,
    ariaRequired: state.isRequired,
    ariaInvalid: isInvalid,
    helperText: state.helperText ?? helperText,
    helperTextColor: isInvalid ? colors.inputHelperTextError : helperTextColor,
  }
}
