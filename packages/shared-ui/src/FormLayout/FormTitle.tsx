/*
 * Draws a form's heading with room below it; the caller's `variation` and `style` win.
 */
import { useTheme } from '@habitra/tokens'
import { Text, type TextProps } from '../Text'

export function FormTitle({ style, ...props }: TextProps) {
  const { spacing } = useTheme()
  return <Text variation="semibold.title.three" {...props} style={[{ marginBottom: spacing.xl }, style]} />
}
