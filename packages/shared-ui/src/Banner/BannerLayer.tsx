import { useTheme } from '@habitra/tokens'
import { useEffect, type PropsWithChildren } from 'react'
import { Platform } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { OverScreens } from '../OverScreens'

export interface BannerLayerProps extends PropsWithChildren {
  /** The edge at which banners appear. */
  placement?: 'bottom' | 'top'
  insets?: { top: number; left: number; right: number; bottom: number }
  isShown: boolean
}

/** Brings a banner in from the window's edge, over everything before it. */
export function BannerLayer({ placement = 'bottom', insets, isShown, children }: BannerLayerProps) {
  const { spacing } = useTheme()
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withSpring(isShown ? 1 : 0, { overshootClamping: true }))
  }, [progress, isShown])

  const inward = placement === 'bottom' ? -1 : 1
  const distance = insets?.[placement] || 16
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: inward * (progress.get() * (distance + 128) - 128) }],
  }))
  return (
    <OverScreens visible={isShown}>
      <Animated.View
        // Not in the style: in one that is animated the browser knows no "box-none".
        pointerEvents="box-none"
        aria-live={Platform.OS === 'web' ? 'polite' : undefined}
        style={[
          {
            position: 'absolute',
            left: 0,
            width: '100%',
            zIndex: 9,
            paddingHorizontal: spacing.md,
            alignItems: 'center',
            justifyContent: 'center',
          },
          { [placement]: 0 },
          slide,
        ]}
      >
        {children}
      </Animated.View>
    </OverScreens>
  )
}
