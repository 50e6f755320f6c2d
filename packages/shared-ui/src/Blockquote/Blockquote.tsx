import { useTheme, type FontWeightName, type TextVariation, type ThemeColor } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { TextTypeName } from '../Text'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'

export interface BlockquoteProps extends PropsWithChildren {
  /** The older name of the text's style; only an empty one lets `variation` count. */
  type?: TextTypeName | ''
  variation?: TextVariation
  /** The older name of `weight`; only an empty one lets that count. */
  font?: FontWeightName | ''
  weight?: FontWeightName
  color?: ThemeColor
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A text behind a line. */
export function Blockquote({
  children,
  type = 'title4',
  variation = 'semibold.title.four',
  font = 'regular',
  weight = 'regular',
  color = 'textTitle',
  style,
  textStyle,
}: BlockquoteProps) {
  const { colors, spacing } = useTheme()
  return (
    <View style={[{ borderLeftWidth: 4, borderColor: colors.primary, paddingLeft: spacing.md }, style]}>
      <Typography
        {...plainText}
        type={type || undefined}
        variation={variation}
        weight={font || weight}
        color={color}
        style={textStyle}
      >
        {children}
      </Typography>
    </View>
  )
}
