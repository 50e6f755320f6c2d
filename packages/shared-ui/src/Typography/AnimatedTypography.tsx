import { useTheme, type FontWeightName, type ThemeColor } from '@habitra/tokens'
import { AnimatedText, type AnimatedTextProps } from '../Text'

interface AnimatedTypographyProps extends AnimatedTextProps {
  color?: ThemeColor
  font?: FontWeightName
}

/** Here the named colour and font win over `style`, which an animation drives. */
export function AnimatedTypography({ color, font, style, ...props }: AnimatedTypographyProps) {
  const { colors, fonts } = useTheme()
  return <AnimatedText {...props} style={[style, color && { color: colors[color] }, font && fonts[font]]} />
}
