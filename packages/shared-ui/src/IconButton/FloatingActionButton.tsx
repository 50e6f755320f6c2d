/*
 * Draws a round icon button in the colours of the ordinary buttons. The styles for container and
 * text come from the same helpers that `Button` offers, and are then adjusted for a button that
 * lies over other content. `ButtonBase` handles the press and reports whether the button is
 * active, which picks the colour of the icon.
 */
import { Plus, type IconComponent, type IconProps } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View, type ViewStyle } from 'react-native'
import { getButtonStyles, getButtonTextColorStyles } from '../Button'
import { ButtonBase, type ButtonBaseProps } from '../Button/ButtonBase'

/** Diameter and icon. */
const sizes = { xsmall: [40, 24], small: [48, 26], medium: [56, 28], large: [64, 32] } as const

/**
 * The label is required because an icon alone gives a screen reader nothing to say. `size` is left
 * out of the base props and declared anew with the button's own scale.
 */
export interface FloatingActionButtonProps extends Omit<
  ButtonBaseProps,
  'size' | 'isLoading' | 'hovered' | 'onLongPress' | 'duration'
> {
  /** What the button does. */
  'aria-label': string
  /** A plus sign when absent. */
  icon?: IconComponent
  /** Laid over what the button tells its icon. */
  iconProps?: Partial<IconProps>
  size?: keyof typeof sizes
  /** Stands in the bottom right corner of its parent. */
  withAbsolutePosition?: boolean
}

/** The round button that floats over a screen. */
export function FloatingActionButton({
  icon: Icon = Plus,
  iconProps,
  variation = 'default',
  color = 'primary',
  size = 'medium',
  disabled = false,
  withAbsolutePosition = false,
  style,
  contentStyle,
  ...props
}: FloatingActionButtonProps) {
  const { colors, colorByMode, shadows } = useTheme()
  const look = { variation, color, disabled }
  const container = getButtonStyles({ ...look, colors, shadows })
  const text = getButtonTextColorStyles({ ...look, colors })
  const isOutlined = variation === 'outlined'
  // "medium" gives a button of 56 with an icon of 28. The corner radius of 100 is more than half
  // of even the largest diameter, 64, so each size is a full circle.
  const [diameter, iconSize] = sizes[size]

  // An outlined button gets a background of its own, or the screen below could show through it.
  const resting: ViewStyle = isOutlined
    ? { backgroundColor: colorByMode('white', 'black'), ...shadows.lg }
    : { ...shadows.md }
  // When active, an outlined button changes its border and keeps its background; the others change
  // their background.
  const active = isOutlined ? { borderColor: colors.secondary } : { backgroundColor: colors.secondary }
  // Not every look has an active text colour; the normal one then stays.
  const activeIconColor = isOutlined ? colors.secondary : (text.active ?? text.normal).color

  // The caller's `style` and `iconProps` come last and win. A colour in `iconProps` therefore also
  // stays the same while the button is active.
  return (
    <ButtonBase
      {...props}
      color={color}
      disabled={disabled}
      buttonStyles={{ normal: { ...container.normal, ...resting }, active }}
      style={[
        { flexShrink: 0, width: diameter, height: diameter, borderRadius: 100 },
        withAbsolutePosition && { position: 'absolute', bottom: 24, right: 16 },
        style,
      ]}
    >
      {({ isActive }) => (
        <View style={[{ margin: isOutlined ? -1 : 0 }, contentStyle]}>
          <Icon color={isActive ? activeIconColor : text.normal.color} size={iconSize} {...iconProps} />
        </View>
      )}
    </ButtonBase>
  )
}
