import type { IconComponent } from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BadgeCircularProgress } from '../CircularProgress/BadgeCircularProgress'
import type { LabelVariation } from '../CircularProgress/ProgressLabel'
import { Text } from '../Text'
import { plainText } from '../Text/plainText'

export interface BadgeProps {
  text?: string
  icon?: IconComponent
  /** Per cent: above 0 the badge is a ring. */
  progress?: number
  /** Of the ring. */
  labelVariation?: LabelVariation
  color?: ThemeColor
  variation?: 'solid' | 'outlined' | 'pill'
  /** Of the icon. */
  size?: number
  textSize?: number
  style?: StyleProp<ViewStyle>
  /** Of the text; its colour is the icon's, too. */
  contentStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A round marker with a short text or an icon. */
export function Badge({ progress, labelVariation, ...props }: BadgeProps) {
  const { colors } = useTheme()
  if (!progress) return <PlainBadge {...props} />
  const ring = { progress, labelVariation, color: props.color ?? 'primary' }
  return <BadgeCircularProgress {...ring} circleColor={colors.backgroundMuted} />
}

function PlainBadge({
  text,
  icon: Icon,
  color: name = 'primary',
  variation = 'solid',
  size = 24,
  textSize,
  style,
  contentStyle,
  testID,
}: Omit<BadgeProps, 'progress' | 'labelVariation'>) {
  const { colors, colorByMode, shadows } = useTheme()
  const color = colors[name]

  const getContentColor = () => {
    if (name === 'warningPrimary') {
      return variation === 'outlined' ? colors.textTitle : colorByMode('textTitle', 'textTitleInverse')
    }
    if (variation !== 'outlined') return colors.textTitleInverse
    return Icon ? color : colors.textTitle
  }
  const contentColor = getContentColor()

  const looks = {
    solid: { backgroundColor: color, borderColor: color },
    outlined: { backgroundColor: 'transparent', borderColor: color },
    pill: {
      height: 24,
      borderRadius: 12,
      backgroundColor: color,
      borderWidth: 2,
      borderColor: colors.backgroundRaised,
      ...shadows.regular,
    },
  }
  return (
    <View testID={testID} style={[circle, looks[variation], style]}>
      {text && (
        <Text
          {...plainText}
          variation="semibold.title.six"
          numberOfLines={1}
          style={[{ color: contentColor }, textSize ? { fontSize: textSize } : undefined, contentStyle]}
        >
          {text}
        </Text>
      )}
      {Icon && <Icon size={size} color={String(StyleSheet.flatten(contentStyle)?.color ?? contentColor)} />}
    </View>
  )
}

const circle: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
  borderRadius: 20,
  borderWidth: 1,
}
