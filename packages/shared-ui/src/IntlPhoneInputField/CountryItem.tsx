import type { CountryEntry } from '@habitra/utils'
import { useTheme } from '@habitra/tokens'
import { pressBySpace } from '../field/toggleKeys'
import { Hoverable } from '../Hoverable'
import { Pressable } from '../PressableOpacity'
import { Typography } from '../Typography'
import { Flag } from './Flag'
import type { CountryItemStyles } from './types'

interface CountryItemProps extends CountryItemStyles {
  country: CountryEntry
  isSelected?: boolean
  onPress: () => void
}

export function CountryItem({
  country: { name, callingCode, countryCode },
  isSelected = false,
  onPress,
  selectedColor,
  containerStyle,
  textStyle,
  countryCodeTextStyle,
}: CountryItemProps) {
  const { colorByMode, rounding, spacing } = useTheme()
  const highlight = selectedColor ?? colorByMode('gray100', 'gray700')
  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          role="radio"
          aria-checked={isSelected}
          {...pressBySpace(onPress)}
          onPress={onPress}
          style={({ pressed }) => [
            {
              flexDirection: 'row',
              alignItems: 'center',
              gap: spacing.xs,
              minHeight: 40,
              padding: spacing.xs,
              borderRadius: rounding.md,
              backgroundColor: hovered || pressed || isSelected ? highlight : undefined,
              outlineOffset: -2,
            },
            containerStyle,
          ]}
        >
          <Flag countryCode={countryCode} size={24} />
          <Typography style={[{ flexShrink: 1 }, textStyle]}>{name}</Typography>
          <Typography weight="semibold" style={countryCodeTextStyle}>{`+${callingCode}`}</Typography>
        </Pressable>
      )}
    </Hoverable>
  )
}
