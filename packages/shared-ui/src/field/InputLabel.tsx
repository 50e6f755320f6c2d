import { useTheme } from '@habitra/tokens'
import type { ComponentProps } from 'react'
import { Typography } from '../Typography'

interface InputLabelProps extends Omit<ComponentProps<typeof Typography>, 'weight' | 'font' | 'color'> {
  /** Smaller, as above a field that has the focus or a value. */
  focused?: boolean
  error?: boolean
  disabled?: boolean
}

/** The label of a field. */
export function InputLabel({ focused = false, error = false, disabled = false, style, ...props }: InputLabelProps) {
  const { colors } = useTheme()
  const color = disabled ? colors.inputLabelTextDisabled : error ? colors.inputLabelTextError : colors.inputLabelText
  return (
    <Typography {...props} weight="semibold" style={[{ fontSize: focused ? 14 : 16, lineHeight: 20, color }, style]} />
  )
}
