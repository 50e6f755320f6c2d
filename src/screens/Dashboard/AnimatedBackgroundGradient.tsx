import { LinearGradient, useTheme } from '@habitra/native-ui'
import { StyleSheet, useWindowDimensions } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { maxScrollValuePx } from '../../components/NavigationHeader'
import { useBrandingTheme } from '../../hooks/branding'

/** The tint at the top of the dashboard, in dark mode without branding. It disappears as the list scrolls. */
export function AnimatedBackgroundGradient({ scrollValue }: { scrollValue: SharedValue<number> }) {
  const { colors, isLightMode } = useTheme()
  const [branding] = useBrandingTheme()
  const { width, height } = useWindowDimensions()
  const stretch = useAnimatedStyle(() => ({
    transform: [{ scaleY: interpolate(scrollValue.get(), [0, maxScrollValuePx], [1, 2], 'clamp') ** 3 }],
  }))
  if (isLightMode || branding) return null
  return (
    <Animated.View style={[{ position: 'absolute', top: 0, width, height, pointerEvents: 'none' }, stretch]}>
      <LinearGradient
        colors={['#162d34', colors.pageBackground]}
        locations={[0, 0.5]}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}
