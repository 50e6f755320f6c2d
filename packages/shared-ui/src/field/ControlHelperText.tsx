import { useTheme } from '@habitra/tokens'
import { TextInputFieldHelperText } from '../TextInputField'
import type { FieldState } from './fieldState'

/** The line below a small control; unlike a text field it takes no room when there is nothing to say. */
export function ControlHelperText({ state: { status, helperText } }: { state: FieldState }) {
  const { colors } = useTheme()
  if (!helperText) return null
  return (
    <TextInputFieldHelperText color={status === 'invalid' ? colors.inputHelperTextError : undefined}>
      {helperText}
    </TextInputFieldHelperText>
  )
}
