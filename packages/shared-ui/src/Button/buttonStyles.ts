import { useTheme, type ThemeColors, type ThemeShadows, type ThemeSpacing } from '@habitra/tokens'
import { StyleSheet, type ViewStyle } from 'react-native'

/** Filled, with a ring, softly filled, or nothing but its label. */
export type ButtonVariation = 'default' | 'outlined' | 'muted' | 'plain'
export type ButtonColor = 'primary' | 'destructive'
export type ButtonSize = 'large' | 'small' | 'x-small'

export interface ButtonLook {
  variation?: ButtonVariation
  color?: ButtonColor
  disabled?: boolean
  isLoading?: boolean
}

/** `active` is laid over `normal` under a finger or the mouse. */
export interface ButtonStyleRecord<Style> {
  normal: Style
  active?: Style
}

type ColorRecord = ButtonStyleRecord<{ color: string }>

export const styles = StyleSheet.create({
  root: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
})

export const buttonIconSize = (size?: ButtonSize) => (size === 'x-small' ? 20 : 24)

/** How the colours of a button's kind are named. */
const family = (color?: ButtonColor) => (color === 'destructive' ? 'Destructive' : 'Primary')

export function getButtonStyles({
  variation,
  color,
  disabled,
  isLoading,
  colors,
  shadows,
}: ButtonLook & { colors: ThemeColors; shadows: ThemeShadows }): ButtonStyleRecord<ViewStyle> {
  const isIdle = disabled || isLoading
  const kind = family(color)

  if (variation === 'plain') return { normal: { backgroundColor: 'transparent', borderWidth: 0 } }
  if (variation === 'outlined') {
    const ring = { backgroundColor: 'transparent', borderWidth: 2 }
    if (isLoading) return { normal: { ...ring, borderColor: colors.buttonBackgroundDisabled } }
    if (disabled) return { normal: { ...ring, borderColor: colors.buttonStrokeDisabled } }
    return {
      normal: { ...ring, borderColor: colors[`buttonStroke${kind}`] },
      active: { borderColor: colors[`buttonStroke${kind}Hover`] },
    }
  }
  if (isIdle) return { normal: { backgroundColor: colors.buttonBackgroundDisabled, borderWidth: 0 } }
  if (variation === 'muted')
    return {
      normal: { backgroundColor: colors.buttonBackgroundMuted, borderWidth: 0 },
      active: { backgroundColor: colors.buttonBackgroundMutedHover },
    }
  return {
    normal: { backgroundColor: colors[`buttonBackground${kind}`], borderWidth: 0, ...shadows.button },
    active: { backgroundColor: colors[`buttonBackground${kind}Hover`], ...shadows.buttonHover },
  }
}

/** Whether label and icon stand on the page's background rather than on the button's strong colour. */
const isInverse = (variation?: ButtonVariation) =>
  variation === 'outlined' || variation === 'muted' || variation === 'plain'

export function getButtonTextColorStyles({
  variation,
  color,
  disabled,
  isLoading,
  colors,
}: ButtonLook & { colors: ThemeColors }): ColorRecord {
  if (disabled || isLoading) return { normal: { color: colors.buttonTextDisabled } }
  const name = `buttonText${family(color)}${isInverse(variation) ? 'Inverse' : ''}` as const
  return { normal: { color: colors[name] }, active: { color: colors[`${name}Hover`] } }
}

export function getButtonIconColorStyles({
  variation,
  color,
  disabled,
  isLoading,
  colors,
}: ButtonLook & { colors: ThemeColors }): ColorRecord {
  if (disabled || isLoading) return { normal: { color: colors.buttonIconDisabled } }
  const name = isInverse(variation)
    ? color === 'destructive'
      ? 'buttonIconDestructiveInverse'
      : 'buttonIconInverse'
    : (`buttonIcon${family(color)}` as const)
  return { normal: { color: colors[name] }, active: { color: colors[`${name}Hover`] } }
}

function getSizeStyles(spacing: ThemeSpacing, size?: ButtonSize) {
  if (size === 'x-small') return { paddingVertical: 2, paddingHorizontal: 24 }
  return { paddingVertical: size === 'large' ? spacing.md : spacing.xs, paddingHorizontal: spacing.xl }
}

export function useButtonStyles({ size, ...look }: ButtonLook & { size?: ButtonSize }) {
  const { colors, shadows, spacing } = useTheme()
  return {
    // The ring of an outlined button is not to make it larger than the others.
    sizeStyles: { ...getSizeStyles(spacing, size), margin: look.variation === 'outlined' ? -2 : 0 },
    textSizeStyles: { fontSize: 16, lineHeight: 24 },
    buttonStyles: getButtonStyles({ ...look, colors, shadows }),
    textColorStyles: getButtonTextColorStyles({ ...look, colors }),
    iconColorStyles: getButtonIconColorStyles({ ...look, colors }),
    activityIndicatorStyles: { position: 'absolute' } as const,
  }
}
