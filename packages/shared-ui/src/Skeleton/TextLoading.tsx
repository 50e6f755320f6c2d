/*
 * Draws a pulsing bar that takes its height from the line height of a text type and its colour
 * from the theme; the caller's style can override both.
 */
import { useTheme } from '@habitra/tokens'
import type { DimensionValue } from 'react-native'
import { textStyles, type TextTypeName } from '../Text'
import { AnimatedPlaceholder, type AnimatedPlaceholderProps } from './AnimatedPlaceholder'

interface TextLoadingProps extends AnimatedPlaceholderProps {
  type?: TextTypeName
  width?: DimensionValue
}

/** The older placeholder of a text, as high as its whole line. */
export function TextLoading({ type = 'body', width, style, ...props }: TextLoadingProps) {
  const { colors } = useTheme()
  // `textStyles` is asked for `root` where the type is `body`.
  const { lineHeight } = textStyles[type === 'body' ? 'root' : type]
  const line = { width, height: lineHeight, backgroundColor: colors.skeletonPrimary }
  return <AnimatedPlaceholder {...props} style={[line, style]} />
}
