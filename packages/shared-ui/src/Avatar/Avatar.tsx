import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { getCharacters } from '@habitra/utils'
import {
  Image,
  View,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewProps,
} from 'react-native'
import { Text } from '../Text'
import { plainText } from '../Text/plainText'

const sizes = {
  'x-small': { diameter: 20, icon: 12, text: 12, longText: 12 },
  small: { diameter: 32, icon: 18, text: 12, longText: 10 },
  medium: { diameter: 40, icon: 24, text: 14, longText: 12 },
  large: { diameter: 56, icon: 32, text: 20, longText: 20 },
  'x-large': { diameter: 80, icon: 46, text: 32, longText: 32 },
  'xx-large': { diameter: 104, icon: 60, text: 40, longText: 40 },
}

export type AvatarSize = keyof typeof sizes

export interface AvatarProps extends ViewProps {
  text?: string
  icon?: IconComponent
  /** Takes the place of text, icon and circle. */
  image?: ImageSourcePropType
  imageProps?: Omit<ImageProps, 'source' | 'style'>
  size?: AvatarSize
  /** Shows only the first letters of the text. */
  truncateText?: boolean
  textStyle?: StyleProp<TextStyle>
}

/** A person or a thing as a circle. */
export function Avatar({
  text = '',
  icon: Icon,
  image,
  imageProps,
  size = 'medium',
  truncateText = true,
  style,
  textStyle,
  ...props
}: AvatarProps) {
  const { colors } = useTheme()
  const { diameter, icon, ...fontSizes } = sizes[size]
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 }
  if (image) return <Image {...imageProps} source={image} style={circle} />

  const initials = getCharacters(text)
    .slice(0, size === 'x-small' ? 1 : 2)
    .join('')
    .toUpperCase()
  const shownText = truncateText || size === 'x-small' ? initials : text
  const fontSize = !truncateText && text.length > 2 ? fontSizes.longText : fontSizes.text
  return (
    <View
      {...props}
      style={[circle, { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary }, style]}
    >
      {shownText && (
        <Text
          {...plainText}
          variation="semibold.title.six"
          numberOfLines={1}
          style={[{ color: colors.textTitleInverse, fontSize, lineHeight: fontSize * 1.4 }, textStyle]}
        >
          {shownText}
        </Text>
      )}
      {Icon && <Icon size={icon} color={colors.textTitleInverse} />}
    </View>
  )
}

/** By this name a group knows its own. */
Avatar.displayName = 'Avatar'
