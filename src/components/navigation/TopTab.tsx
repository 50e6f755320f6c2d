import { Pressable } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View, type LayoutChangeEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

interface Route {
  key: string
}

interface LabelProps {
  color: string
  labelText?: string
  style?: StyleProp<TextStyle>
  allowFontScaling?: boolean
}

/** What the toolkit gives to each tab. */
export interface TopTabProps extends Pick<LabelProps, 'labelText'> {
  route: Route
  navigationState: { index: number; routes: Route[] }
  activeColor: string
  icon?: (props: { color: string; size: number }) => ReactNode
  label?: (props: LabelProps) => ReactNode
  labelStyle?: StyleProp<TextStyle>
  labelAllowFontScaling?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  onPress: () => void
  onLongPress: () => void
}

/**
 * The toolkit's own tab draws icon and label twice, one fading into the other's colour. Here both colours are the same, and a
 * screen with five tabs would open a tenth later.
 */
export function TopTab({
  route,
  navigationState: { index, routes },
  activeColor,
  icon,
  label,
  labelText,
  labelStyle,
  labelAllowFontScaling,
  accessibilityLabel = labelText,
  style,
  onLayout,
  onPress,
  onLongPress,
}: TopTabProps) {
  return (
    <Pressable
      role="tab"
      aria-label={accessibilityLabel}
      aria-selected={routes[index]?.key === route.key}
      onLayout={onLayout}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      <View style={[content, style]}>
        {icon && <View style={{ margin: 2 }}>{icon({ color: activeColor, size: 24 })}</View>}
        {label?.({ color: activeColor, labelText, style: labelStyle, allowFontScaling: labelAllowFontScaling })}
      </View>
    </Pressable>
  )
}

const content = {
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: 48,
  padding: 10,
  pointerEvents: 'none', // A long press would mark the name.
} as const
