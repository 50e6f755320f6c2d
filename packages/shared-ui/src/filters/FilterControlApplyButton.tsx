import { useTheme } from '@habitra/tokens'
import type { StyleProp, ViewStyle } from 'react-native'
import { Hoverable } from '../Hoverable'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'
import { useFilterTexts } from './strings'

interface FilterControlApplyButtonProps {
  onPress: () => void
  disabled?: boolean
  label?: string
  style?: StyleProp<ViewStyle>
}

export function FilterControlApplyButton({ onPress, disabled = false, label, style }: FilterControlApplyButtonProps) {
  const { colors } = useTheme()
  const { apply } = useFilterTexts()
  const getColor = (isLit: boolean) => {
    if (disabled) return colors.filterControlApplyButtonTextDisabled
    return isLit ? colors.filterControlApplyButtonTextHover : colors.filterControlApplyButtonText
  }
  return (
    <Hoverable>
      {({ hovered }) => (
        <PressableOpacity
          role="button"
          disabled={disabled}
          onPress={onPress}
          style={[
            {
              width: '100%',
              minHeight: 44,
              justifyContent: 'center',
              backgroundColor: colors.filterControlApplyButtonBackground,
            },
            style,
          ]}
        >
          {({ pressed }) => (
            <Typography
              weight="semibold"
              selectable={false}
              style={{ fontSize: 14, textAlign: 'center', color: getColor(hovered || pressed) }}
            >
              {label ?? apply}
            </Typography>
          )}
        </PressableOpacity>
      )}
    </Hoverable>
  )
}
