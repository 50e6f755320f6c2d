import { ButtonGroup as SharedButtonGroup, type ButtonGroupProps } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'

/** Among the fields of a form the segments are as high as its buttons. */
export function ButtonGroup<Value>({ size = 'small', style, ...props }: ButtonGroupProps<Value>) {
  const { spacing } = useTheme()
  const paddings = { large: spacing.md, small: spacing.xs, 'x-small': 2 }
  return <SharedButtonGroup {...props} segmentPadding={paddings[size]} style={[{ borderRadius: 4 }, style]} />
}
