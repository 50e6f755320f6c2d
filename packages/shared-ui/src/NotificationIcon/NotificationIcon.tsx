import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useEffect } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { Text } from '../Text'

export interface NotificationIconProps {
  icon: IconComponent
  count?: number
  style?: StyleProp<ViewStyle>
}

/** An icon with a red bubble that counts what is new. */
export function NotificationIcon({ icon: Icon, count, style }: NotificationIconProps) {
  const { colors, colorByMode, fonts } = useTheme()
  const progress = useSharedValue(0)
  useEffect(() => progress.set(withSpring(1)), [progress])
  const grow = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.7 + 0.3 * progress.get() }],
  }))
  return (
    <View style={[{ alignSelf: 'flex-start' }, style]}>
      <Icon size={24} color={colorByMode('gray600', 'gray100')} />
      {Boolean(count) && (
        <Animated.View style={[bubble, { backgroundColor: colors.errorPrimary }, grow]}>
          <Text
            numberOfLines={1}
            style={[{ fontSize: 10, lineHeight: 14, color: colors.backgroundRaised }, fonts.bold]}
          >
            {Number(count) > 99 ? '99+' : count}
          </Text>
        </Animated.View>
      )}
    </View>
  )
}

const bubble: ViewStyle = {
  position: 'absolute',
  top: -5,
  left: 16,
  alignItems: 'center',
  minWidth: 14,
  paddingHorizontal: 4,
  borderRadius: 7,
}
