import type { ThemeColors } from '@habitra/tokens'

export type ChipVariation = 'solid' | 'muted' | 'outlined'

type ColorFamily = keyof ThemeColors extends infer Name
  ? Name extends `${infer Family}MutedBackground`
    ? Family
    : never
  : never

/** `knowledge` is another name of `info`. */
export type ChipColor = 'primary' | 'knowledge' | ColorFamily

interface ChipLook {
  variation?: ChipVariation
  color?: ChipColor
  disabled?: boolean
  colors: ThemeColors
}

/** The theme's colours of a name. Most families have no inverse colour. */
function getShades({ color = 'primary', colors }: ChipLook) {
  if (color === 'primary')
    return {
      strong: colors.primary,
      muted: colors.backgroundMuted,
      text: colors.primary,
      inverse: colors.primaryInverse,
    }
  const family = color === 'knowledge' ? 'info' : color
  const named: Partial<Record<string, string>> = colors
  return {
    strong: named[`${family}Primary`],
    muted: named[`${family}MutedBackground`],
    text: named[`${family}Text`],
    inverse: named[`${family}PrimaryInverse`],
  }
}

const isSolid = ({ variation = 'solid' }: ChipLook) => variation === 'solid'

/** What is legible on the strong colour: white is not on a warning's yellow. */
const onStrong = ({ color, colors }: ChipLook, otherwise: string) => (color === 'warning' ? colors.gray900 : otherwise)

export function getBackgroundColor(look: ChipLook): string | undefined {
  if (look.disabled) return look.colors.backgroundDisabled
  if (isSolid(look)) return getShades(look).strong
  return look.variation === 'outlined' ? undefined : getShades(look).muted
}

export function getBorderColor(look: ChipLook): string | undefined {
  if (look.disabled) return look.colors.borderContainerDisabled
  return look.variation === 'outlined' ? getShades(look).strong : 'transparent'
}

export function getTextColor(look: ChipLook): string | undefined {
  if (look.disabled) return look.colors.textDisabled
  if (isSolid(look)) return onStrong(look, look.colors.primaryInverse)
  // In the dark mode the text of errors can hardly be read on their muted ground.
  if (look.color === 'error' && look.variation === 'muted') return look.colors.errorSecondary
  return getShades(look).text
}

export const getIconColor = getTextColor

export function getBadgeBackgroundColor(look: ChipLook): string | undefined {
  if (look.disabled) return look.colors.backgroundDisabled
  return isSolid(look) ? getShades(look).inverse : getShades(look).strong
}

export function getBadgeContentColor(look: ChipLook): string {
  if (look.disabled) return look.colors.textDisabled
  return onStrong(look, isSolid(look) ? look.colors.primary : look.colors.primaryInverse)
}

export function getRemovableColor(look: ChipLook): string {
  if (look.disabled) return look.colors.iconDisabled
  return isSolid(look) ? onStrong(look, look.colors.primaryInverse) : look.colors.secondary
}

export const getChipColors = (look: ChipLook) => ({
  backgroundColor: getBackgroundColor(look),
  borderColor: getBorderColor(look),
  textColor: getTextColor(look),
  iconColor: getIconColor(look),
  badgeColor: getBadgeBackgroundColor(look),
  badgeContentColor: getBadgeContentColor(look),
  removableColor: getRemovableColor(look),
})
