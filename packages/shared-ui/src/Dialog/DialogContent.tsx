import { useTheme } from '@habitra/tokens'
import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '../Button'
import { Checkbox } from '../Checkbox'
import { Typography, type TypographyProps } from '../Typography'

/** The surface of a dialog. */
export function DialogContent({ style, ...props }: ViewProps) {
  const { colors, rounding, shadows } = useTheme()
  return (
    <View
      {...props}
      style={[{ backgroundColor: colors.dialogBackground, borderRadius: rounding.lg }, shadows.regular, style]}
    />
  )
}

export const DialogTitle = ({ style, ...props }: TypographyProps) => (
  <Typography
    variation="semibold.title.three"
    weight="regular"
    color="dialogTextTitle"
    role="heading" // Whatever its size.
    aria-level={2} // Right below the page's own title, whatever stands between.
    {...props}
    numberOfLines={5}
    focusable
    style={[withoutRing, style]}
  />
)

/** The browser puts the focus on a dialog's first text. That is for screen readers: there is nothing to press. */
export const withoutRing = { outlineWidth: 0 }

/** A text gets the look of a description, a view stays as it is. */
export function DialogDescription({ children, style, ...props }: TypographyProps) {
  const { spacing } = useTheme()
  if (typeof children !== 'string') return children
  return (
    <Typography
      focusable
      color="dialogTextDescription"
      {...props}
      numberOfLines={10}
      style={[withoutRing, { textAlign: 'center', marginVertical: spacing.lg }, style]}
    >
      {children}
    </Typography>
  )
}

export type DialogActionType = 'primary' | 'cancel' | 'destructive'

export interface DialogActionProps extends Pick<
  ButtonProps,
  'onPress' | 'disabled' | 'isLoading' | 'testID' | 'style'
> {
  ref?: Ref<View>
  text: string
  type?: DialogActionType
}

const looks: Record<DialogActionType, Pick<ButtonProps, 'variation' | 'color'>> = {
  primary: {},
  cancel: { variation: 'plain' },
  destructive: { color: 'destructive' },
}

export const DialogAction = ({ text, type = 'primary', ...props }: DialogActionProps) => (
  <Button {...looks[type]} {...props}>
    {text}
  </Button>
)

interface DialogCheckboxProps {
  checked: boolean
  onChangeChecked: (checked: boolean) => void
  label?: ReactNode
  style?: StyleProp<ViewStyle>
}

export const DialogCheckbox = ({ label = '', onChangeChecked, ...props }: DialogCheckboxProps) => (
  <Checkbox
    {...props}
    name="dialogCheckbox"
    label={label}
    onChangeChecked={(checked) => onChangeChecked(checked === true)}
  />
)
