import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { ViewStyle } from 'react-native'
import { ButtonSpinner } from './ButtonSpinner'
import { buttonIconSize, getButtonIconColorStyles, type ButtonLook, type ButtonSize } from './buttonStyles'

export interface ButtonAdornmentProps extends ButtonLook {
  Icon?: IconComponent
  type: 'left' | 'right'
  pressed?: boolean
  hovered?: boolean
  size?: ButtonSize
}

/** An icon beside a button's label; a spinner while the button loads. */
export function ButtonAdornment({ Icon, type, pressed, hovered, size, ...look }: ButtonAdornmentProps) {
  const { colors, spacing } = useTheme()
  if (!Icon) return null
  const { normal, active } = getButtonIconColorStyles({ ...look, colors })
  const style: ViewStyle =
    type === 'left' ? { marginLeft: -2, marginRight: spacing.sm } : { marginLeft: spacing.sm, marginRight: -2 }
  if (look.isLoading) return <ButtonSpinner color={normal.color} style={style} />
  const { color } = ((pressed || hovered) && active) || normal
  return <Icon size={buttonIconSize(size)} color={color} style={style} />
}
