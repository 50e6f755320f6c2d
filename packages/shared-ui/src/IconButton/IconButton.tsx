import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { ButtonBase, type ButtonBaseProps } from '../Button/ButtonBase'
import { ButtonSpinner } from '../Button/ButtonSpinner'
import { buttonIconSize, styles, useButtonStyles } from '../Button/buttonStyles'

export interface IconButtonProps extends ButtonBaseProps {
  icon: IconComponent
  /** What the button does: an icon says nothing to a screen reader. */
  'aria-label': string
}

/** A button with an icon in place of a label. */
export function IconButton({
  icon: Icon,
  variation = 'default',
  color = 'primary',
  size = 'large',
  disabled = false,
  isLoading = false,
  contentStyle,
  ...props
}: IconButtonProps) {
  const { colorByMode } = useTheme()
  const { sizeStyles, buttonStyles, textColorStyles } = useButtonStyles({ variation, color, disabled, isLoading, size })
  return (
    <ButtonBase
      role={props.href ? 'link' : 'button'}
      {...props}
      color={color}
      disabled={disabled}
      buttonStyles={buttonStyles}
    >
      {() => (
        <View style={[styles.content, sizeStyles, contentStyle]}>
          {isLoading ? (
            <ButtonSpinner color={colorByMode('gray900', 'gray300')} />
          ) : (
            <Icon size={buttonIconSize(size)} color={textColorStyles.normal.color} />
          )}
        </View>
      )}
    </ButtonBase>
  )
}
