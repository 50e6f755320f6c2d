import { useTheme, type TextVariation } from '@habitra/tokens'
import type { ReactNode } from 'react'
import type { DimensionValue } from 'react-native'
import { CheckboxLabel } from '../field/CheckboxLabel'
import type { RadioPressableProps } from '../Radio'
import { RadioCard } from './RadioCard'
import { useDisabledCardLook } from './useDisabledCardLook'

export interface SmallRadioCardProps extends Omit<RadioPressableProps, 'children'> {
  /** A text, or a view that is drawn as it is. */
  label?: ReactNode
  labelVariation?: TextVariation
  width?: DimensionValue
}

/** A choice of a word or two, filled while it is selected. */
export function SmallRadioCard({ label, labelVariation, width, style, ...radio }: SmallRadioCardProps) {
  const { colors } = useTheme()
  const { selected = false, disabled = false } = radio
  const disabledLook = useDisabledCardLook(selected)
  const look = disabled
    ? disabledLook
    : selected
      ? { border: colors.primary, background: colors.primary, text: colors.textPrimaryInverse }
      : { border: colors.borderLow, background: colors.backgroundContainer, text: colors.textPrimary }

  return (
    <RadioCard {...radio} look={look} width={width} style={[{ alignItems: 'center', justifyContent: 'center' }, style]}>
      {typeof label === 'string' ? (
        <CheckboxLabel variation={labelVariation} selectable={false} style={{ textAlign: 'center', color: look.text }}>
          {label}
        </CheckboxLabel>
      ) : (
        label
      )}
    </RadioCard>
  )
}
