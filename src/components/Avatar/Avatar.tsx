import type { IconComponent } from '@habitra/icons'
import { Typography, useTheme } from '@habitra/native-ui'
import { getCharacters } from '@habitra/utils'
import { Image, View, type ImageSourcePropType, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'

const sizes = {
  'x-small': { diameter: 20, icon: 10, text: 14, letters: 1 },
  'small-icon': { diameter: 24, icon: 13, text: 14, letters: 1 },
  small: { diameter: 32, icon: 16, text: 14, letters: 2 },
  medium: { diameter: 40, icon: 20, text: 18, longText: 14, letters: 2 },
  large: { diameter: 56, icon: 26, text: 24, longText: 20, letters: 2 },
}

interface AvatarProps {
  /** Initials as a rule. */
  text?: string
  icon?: IconComponent
  /** Shown in place of everything else. */
  image?: ImageSourcePropType
  size?: keyof typeof sizes
  /** Off: the text stays as it is, however long. */
  truncateText?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** The round badge of a person. */
export function Avatar({
  text,
  icon: Icon,
  image,
  size = 'medium',
  truncateText = true,
  style,
  textStyle,
  testID,
}: AvatarProps) {
  const { colors } = useTheme()
  const { diameter, letters, ...scale } = sizes[size]
  const round = { width: diameter, height: diameter, borderRadius: diameter / 2 }
  if (image) return <Image testID="avatar" source={image} style={round} />

  const isLong = !truncateText && (text?.length ?? 0) > 2
  const fontSize = isLong && 'longText' in scale ? scale.longText : scale.text
  // An iPhone cuts off the tops of letters that have too low a line.
  const letterSize = { fontSize, lineHeight: 1.4 * fontSize }
  return (
    <View
      aria-hidden
      testID={testID}
      style={[round, { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary }, style]}
    >
      {text && (
        <crashReporting.Masked>
          <Typography variation="semibold.title.six" style={[{ color: colors.textBodyInverse }, letterSize, textStyle]}>
            {truncateText ? getCharacters(text).slice(0, letters).join('').toUpperCase() : text}
          </Typography>
        </crashReporting.Masked>
      )}
      {Icon && <Icon color={colors.textBodyInverse} size={scale.icon} />}
    </View>
  )
}
