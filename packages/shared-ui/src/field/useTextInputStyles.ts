import { useTheme, type ThemeColor } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { useFieldState, type FieldProps, type FieldStatus } from './fieldState'

interface TextInputLooks {
  border: ThemeColor
  background: ThemeColor
  text: ThemeColor
  placeholder: ThemeColor
  /** Nothing leaves these in their own colours. */
  label?: ThemeColor
  helperText?: ThemeColor
}

const idle: TextInputLooks = {
  border: 'inputStroke',
  background: 'inputBackground',
  text: 'inputText',
  placeholder: 'inputPlaceholderText',
}

const looks: Record<FieldStatus, TextInputLooks> = {
  idle,
  focused: { ...idle, border: 'inputStrokeFocused' },
  invalid: {
    ...idle,
    border: 'inputStrokeError',
    label: 'inputLabelTextError',
    helperText: 'inputHelperTextError',
  },
  disabled: {
    border: 'inputStrokeDisabled',
    background: 'inputBackgroundDisabled',
    text: 'inputTextDisabled',
    placeholder: 'inputPlaceholderTextDisabled',
    label: 'inputLabelTextDisabled',
  },
}

/** Room beside the text for an icon in the box. */
export const adornmentInset = 48

interface TextInputStylesOptions extends FieldProps {
  startAdornment?: ReactNode
  endAdornment?: ReactNode
  /** Of `useTextInputAdornment`: keeps the text from running below the icons. */
  endInset?: number
  isFocused?: boolean
}

export function useTextInputStyles({
  startAdornment,
  endAdornment,
  endInset = adornmentInset,
  isFocused,
  ...field
}: TextInputStylesOptions) {
  const { colors, rounding } = useTheme()
  const { status, helperText } = useFieldState(field, isFocused)
  const look = looks[status]
  return {
    containerStyle: {
      borderWidth: 1,
      borderRadius: rounding.md,
      borderColor: colors[look.border],
      backgroundColor: colors[look.background],
      color: colors[look.text],
      ...(startAdornment ? { paddingLeft: adornmentInset } : undefined),
      ...(endAdornment ? { paddingRight: endInset } : undefined),
    },
    labelStyle: look.label && { color: colors[look.label] },
    placeholderTextColor: colors[look.placeholder],
    helperText,
    helperTextColor: look.helperText && colors[look.helperText],
  }
}
