import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { pressBySpace } from '../field/toggleKeys'
import { PressableOpacity } from '../PressableOpacity'
import { AnimatedPlaceholder } from '../Skeleton'
import { Text } from '../Text'
import { useRowLook } from './useRowLook'

export interface LegacySelectableListItemProps {
  item?: { label: string }
  selected?: boolean
  onPress?: () => void
  disabled?: boolean
  /** Whether the choice is on its way. */
  isRefreshing?: boolean
  style?: StyleProp<ViewStyle>
}

/** A row to choose, with a check mark once it is chosen. */
export function LegacySelectableListItem({
  item,
  selected = false,
  onPress = () => {},
  disabled = false,
  isRefreshing = false,
  style,
}: LegacySelectableListItemProps) {
  const { colors, colorByMode, spacing } = useTheme()
  const { row, muted, largeText } = useRowLook()
  if (!item) return null
  const chosenColor = colorByMode('gray800', 'white')
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={selected}
      aria-busy={selected && isRefreshing}
      disabled={disabled}
      {...pressBySpace(onPress)}
      onPress={onPress}
      style={[row, style]}
    >
      <Text numberOfLines={1} style={[largeText, { flexShrink: 1, color: selected ? chosenColor : muted }]}>
        {item.label}
      </Text>
      {selected && (
        <View style={{ flexShrink: 0, marginLeft: spacing.xs }}>
          {isRefreshing ? (
            <ActivityIndicator size={24} color={chosenColor} />
          ) : (
            <Check size={24} color={colors.primary} />
          )}
        </View>
      )}
    </PressableOpacity>
  )
}

/** Where such a row will be. */
export function LegacySelectableListItemLoading({ style, ...props }: ViewProps) {
  const { colors } = useTheme()
  const { row } = useRowLook()
  return (
    <View {...props} style={[row, style]}>
      <AnimatedPlaceholder
        style={{ width: 220, height: 24, marginVertical: 3, backgroundColor: colors.skeletonPrimary }}
      />
    </View>
  )
}
