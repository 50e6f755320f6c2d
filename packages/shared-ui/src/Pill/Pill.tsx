import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Pressable } from '../PressableOpacity'
import { Typography, type TypographyProps } from '../Typography'

export interface PillProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  children: ReactNode
  variation?: 'default' | 'outlined'
  disabled?: boolean
  /** Colours themselves, in place of the variation's. */
  backgroundColor?: string
  borderColor?: string
  textColor?: string
  iconLeft?: IconComponent
  iconRight?: IconComponent
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  textProps?: Omit<TypographyProps, 'style'>
}

/** A small tag that works as a button. */
export function Pill({
  children,
  variation = 'default',
  disabled = false,
  backgroundColor,
  borderColor,
  textColor,
  iconLeft: IconLeft,
  iconRight: IconRight,
  style,
  textStyle,
  textProps,
  ...props
}: PillProps) {
  const { colors, rounding, spacing } = useTheme()
  const look = {
    default: { background: colors.primary, border: colors.primary, text: colors.textTitleInverse },
    outlined: { background: undefined, border: colors.primary, text: colors.primary },
    disabled: { background: colors.backgroundDisabled, border: 'transparent', text: colors.textDisabled },
  }[disabled ? 'disabled' : variation]
  const color = (!disabled && textColor) || look.text
  return (
    <Pressable
      role="button"
      hitSlop={10}
      {...props}
      disabled={disabled}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: 8,
          paddingVertical: 3,
          paddingHorizontal: spacing.sm,
          borderWidth: 1,
          borderRadius: rounding.xxl,
          borderColor: borderColor ?? look.border,
          backgroundColor: backgroundColor ?? look.background,
        },
        style,
      ]}
    >
      {IconLeft && <IconLeft size={12} color={color} />}
      <Typography variation="semibold.caps.medium" selectable={false} {...textProps} style={[{ color }, textStyle]}>
        {children}
      </Typography>
      {IconRight && <IconRight size={12} color={color} />}
    </Pressable>
  )
}
