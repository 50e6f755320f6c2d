import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type DimensionValue } from 'react-native'
import type { RadioPressableProps } from '../Radio'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { RadioCard } from './RadioCard'
import { useDisabledCardLook } from './useDisabledCardLook'

export interface CardText {
  /** A text, or a view that is drawn as it is and alone. */
  label?: ReactNode
  description?: string
  /** At the end of the card, beside the label. */
  subLabel?: string
  subDescription?: string
}

export interface LargeRadioCardProps extends Omit<RadioPressableProps, 'children'>, CardText {
  width?: DimensionValue
}

/** A choice that takes some reading: what it is on the left, what it costs or how long it takes on the right. */
export function LargeRadioCard({
  label,
  description,
  subLabel,
  subDescription,
  width = '100%',
  style,
  ...radio
}: LargeRadioCardProps) {
  const { colors, colorByMode, spacing } = useTheme()
  const { selected = false, disabled = false } = radio
  const disabledLook = useDisabledCardLook(selected)
  const look = disabled
    ? { ...disabledLook, caption: disabledLook.text }
    : {
        border: selected ? colors.primary : colors.borderLow,
        background: selected ? colorByMode('turquoise100', 'gray700') : colors.backgroundContainer,
        text: colors.textPrimary,
        caption: colors.textSubtitle,
      }
  const title = { ...plainText, variation: 'semibold.title.six', selectable: false } as const
  const caption = { variation: 'regular.caption.large', selectable: false } as const

  return (
    <RadioCard
      {...radio}
      look={look}
      width={width}
      style={[{ flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xxl }, style]}
    >
      {typeof label === 'string' ? (
        <>
          <View style={{ flex: 1, justifyContent: description ? 'space-evenly' : 'center' }}>
            <Typography {...title} style={{ color: look.text }}>
              {label}
            </Typography>
            {description ? (
              <Typography {...caption} style={{ color: look.caption }}>
                {description}
              </Typography>
            ) : null}
          </View>
          {subLabel || subDescription ? (
            <View style={{ flexShrink: 1, justifyContent: 'center', alignItems: 'flex-end' }}>
              <Typography {...title} style={{ color: look.text, textAlign: 'right' }}>
                {subLabel}
              </Typography>
              <Typography {...caption} style={{ color: look.caption, textAlign: 'right' }}>
                {subDescription}
              </Typography>
            </View>
          ) : null}
        </>
      ) : (
        label
      )}
    </RadioCard>
  )
}
