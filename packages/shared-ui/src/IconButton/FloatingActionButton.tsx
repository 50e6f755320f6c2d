import { Plus, type IconComponent, type IconProps } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import { Pressable, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { getButtonStyles, getButtonTextColorStyles } from '../Button'
import type { ButtonPressState } from '../Button/ButtonBase'
import type { ButtonLook } from '../Button/buttonStyles'
import { usePressableLink, type PressableLink } from '../Typography'

/** Diameter and icon. */
const sizes = { xsmall: [40, 24], small: [48, 26], medium: [56, 28], large: [64, 32] } as const

export interface FloatingActionButtonProps
  extends
    Omit<ButtonLook, 'isLoading'>,
    PressableLink,
    Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress'> {
  ref?: Ref<View>
  /** A plus sign when absent. */
  icon?: IconComponent
  /** Laid over what the button tells its icon. */
  iconProps?: Partial<IconProps>
  size?: keyof typeof sizes
  /** Stands in the bottom right corner of its parent. */
  withAbsolutePosition?: boolean
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

/** The round button that floats over a screen; `aria-label` says what it does. */
export function FloatingActionButton({
  icon: Icon = Plus,
  iconProps,
  variation = 'default',
  color = 'primary',
  size = 'medium',
  disabled = false,
  withAbsolutePosition = false,
  onPress,
  to,
  href,
  rel,
  target,
  download,
  style,
  contentStyle,
  ...props
}: FloatingActionButtonProps) {
  const { colors, colorByMode, shadows } = useTheme()
  const link = usePressableLink({ onPress, to, href, rel, target, download })
  const look = { variation, color, disabled }
  const container = getButtonStyles({ ...look, colors, shadows })
  const text = getButtonTextColorStyles({ ...look, colors })
  const isOutlined = variation === 'outlined'
  const [diameter, iconSize] = sizes[size]

  const resting: ViewStyle = isOutlined
    ? { backgroundColor: colorByMode('white', 'black'), ...shadows.lg }
    : { ...shadows.md }
  const pressedLook = isOutlined ? { borderColor: colors.secondary } : { backgroundColor: colors.secondary }
  const activeIconColor = isOutlined ? colors.secondary : (text.active ?? text.normal).color

  return (
    <Pressable
      accessible
      role={to || href ? 'link' : 'button'}
      {...props}
      {...(disabled ? undefined : link)}
      disabled={disabled}
      style={({ pressed, hovered }: ButtonPressState) => [
        {
          flexShrink: 0,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 100,
          overflow: 'hidden',
          width: diameter,
          height: diameter,
        },
        container.normal,
        resting,
        (pressed || hovered) && pressedLook,
        withAbsolutePosition && { position: 'absolute', bottom: 24, right: 16 },
        style,
      ]}
    >
      {({ pressed, hovered }: ButtonPressState) => (
        <View style={[{ margin: isOutlined ? -1 : 0 }, contentStyle]}>
          <Icon color={pressed || hovered ? activeIconColor : text.normal.color} size={iconSize} {...iconProps} />
        </View>
      )}
    </Pressable>
  )
}
