import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type TextStyle } from 'react-native'
import { Typography } from '../Typography'
import { ButtonAdornment, type ButtonAdornmentProps } from './ButtonAdornment'
import { ButtonBase, type ButtonBaseProps } from './ButtonBase'
import { ButtonSpinner } from './ButtonSpinner'
import { styles, useButtonStyles } from './buttonStyles'

export interface ButtonProps extends ButtonBaseProps {
  /** A text is the label; a view fills the button as it is. */
  children?: ReactNode
  iconLeft?: IconComponent
  iconRight?: IconComponent
  /** Laid over what the button tells its icons. */
  iconLeftProps?: Partial<ButtonAdornmentProps>
  iconRightProps?: Partial<ButtonAdornmentProps>
  textStyle?: StyleProp<TextStyle>
}

/** The kit's push button. `isLoading` changes only its look: who wants no second press sets `disabled`, too. */
export function Button({
  children,
  variation = 'default',
  color = 'primary',
  size = 'large',
  disabled = false,
  isLoading = false,
  iconLeft,
  iconRight,
  iconLeftProps,
  iconRightProps,
  contentStyle,
  textStyle,
  ...props
}: ButtonProps) {
  const { colors, config } = useTheme()
  const look = { variation, color, disabled, isLoading, size }
  const { sizeStyles, textSizeStyles, buttonStyles, textColorStyles, iconColorStyles, activityIndicatorStyles } =
    useButtonStyles(look)
  const hasIcon = Boolean(iconLeft || iconRight)

  return (
    <ButtonBase {...props} color={color} disabled={disabled} buttonStyles={buttonStyles}>
      {({ isActive, longPressFinished }) =>
        typeof children === 'string' ? (
          <View style={[styles.content, sizeStyles, contentStyle]}>
            <ButtonAdornment type="left" Icon={iconLeft} {...look} pressed={isActive} {...iconLeftProps} />
            <Typography
              weight="semibold"
              selectable={false}
              style={[
                textSizeStyles,
                { flexShrink: 1, textAlign: 'center' },
                config.capitalizeButtonLabel && { textTransform: 'capitalize' },
                textColorStyles.normal,
                isActive && textColorStyles.active,
                longPressFinished && { color: colors.textTitle },
                // The hidden label keeps the button's width.
                isLoading && !hasIcon && { color: 'transparent' },
                textStyle,
              ]}
            >
              {children}
            </Typography>
            {isLoading && !hasIcon && (
              <ButtonSpinner color={iconColorStyles.normal.color} style={activityIndicatorStyles} />
            )}
            <ButtonAdornment type="right" Icon={iconRight} {...look} pressed={isActive} {...iconRightProps} />
          </View>
        ) : (
          children
        )
      }
    </ButtonBase>
  )
}
