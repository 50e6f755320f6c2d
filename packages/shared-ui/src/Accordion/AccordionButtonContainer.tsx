import { ChevronDown } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useEffect, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { Pressable } from '../PressableOpacity'

export interface AccordionButtonContainerProps {
  id: number
  isExpanded: boolean
  onToggle: (id: number) => void
  /** Draws what takes the place of the chevron. */
  renderIconExpand?: (icon: { isExpanded: boolean; color: string; size: number }) => ReactNode
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The row that opens and closes a panel. */
export function AccordionButtonContainer({
  id,
  isExpanded,
  onToggle,
  renderIconExpand,
  children,
  style,
}: AccordionButtonContainerProps) {
  const { colors } = useTheme()
  const icon = { color: colors.iconTier2, size: 16 }
  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      onPress={() => onToggle(id)}
      style={[{ flexDirection: 'row', alignItems: 'center', padding: 16 }, style]}
    >
      <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 12 }}>{children}</View>
      {renderIconExpand ? renderIconExpand({ isExpanded, ...icon }) : <Chevron {...icon} isUp={isExpanded} />}
    </Pressable>
  )
}

function Chevron({ isUp, ...icon }: { isUp: boolean; color: string; size: number }) {
  const angle = useSharedValue(isUp ? 180 : 0)
  useEffect(() => {
    angle.set(withSpring(isUp ? 180 : 0, { overshootClamping: true }))
  }, [angle, isUp])
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }))
  return (
    <Animated.View style={turn}>
      <ChevronDown {...icon} />
    </Animated.View>
  )
}
