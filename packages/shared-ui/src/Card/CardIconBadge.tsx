import type { IconComponent, IconProps } from '@habitra/icons'
import { View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '../PressableOpacity'

export const DEFAULT_CARD_ICON_BADGE_SIZE = 40
export const DEFAULT_CARD_ICON_BADGE_ICON_SIZE = 24

export interface CardIconBadgeProps extends Omit<PressableProps, 'style' | 'children'> {
  icon: IconComponent
  iconSize?: number
  iconColor: string
  iconProps?: Partial<IconProps>
  /** Diameter of the circle. */
  size?: number
  /** Of the circle. */
  style?: StyleProp<ViewStyle>
  /** Of the press area. */
  containerStyle?: PressableProps['style']
}

/** A round button with an icon. */
export const CardIconBadge = ({
  icon: Icon,
  iconSize = DEFAULT_CARD_ICON_BADGE_ICON_SIZE,
  iconColor,
  iconProps,
  size = DEFAULT_CARD_ICON_BADGE_SIZE,
  style,
  containerStyle,
  ...props
}: CardIconBadgeProps) => (
  <Pressable
    role={props.onPress ? 'button' : undefined}
    {...props}
    style={(state) => [centered, typeof containerStyle === 'function' ? containerStyle(state) : containerStyle]}
  >
    <View style={[centered, { width: size, height: size, borderRadius: size }, style]}>
      <Icon size={iconSize} color={iconColor} {...iconProps} />
    </View>
  </Pressable>
)

const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
