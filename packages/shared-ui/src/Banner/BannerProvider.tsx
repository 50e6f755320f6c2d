import { useTheme } from '@habitra/tokens'
import { createContext, useContext, useEffect, useRef, useState, type PropsWithChildren } from 'react'
import { Platform, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { Banner, type BannerProps } from './Banner'

/** One message to show; `onClose` runs when it is cleared. */
export type BannerOptions = Omit<BannerProps, 'style'>

export type ShownBanner = BannerOptions & { active: true }

/** Names one shown banner. */
export type BannerHandle = number

interface BannerContextValue {
  /** Shows the banner in place of any other, and gives what clears it and no newer one. */
  add: (options: BannerOptions) => BannerHandle
  /** Removes the banner of the handle, if it still shows; without a handle whichever shows. */
  clear: (handle?: BannerHandle) => void
}

const BannerContext = createContext<BannerContextValue>({ add: () => 0, clear: () => undefined })

export const useBanner = () => useContext(BannerContext)

interface BannerProviderProps extends PropsWithChildren {
  /** The edge at which banners appear. */
  placement?: 'bottom' | 'top'
  insets?: { top: number; left: number; right: number; bottom: number }
  /** Learns of every banner when it shows. */
  onBanner?: (banner: ShownBanner) => void
  /** Of every banner. */
  style?: StyleProp<ViewStyle>
}

/** Shows one banner at a time over its content, until the banner is cleared or replaced. */
export function BannerProvider({ children, placement = 'bottom', insets, onBanner, style }: BannerProviderProps) {
  const { spacing } = useTheme()
  const { banner, context } = useShownBanner()
  const isShown = banner !== undefined

  useEffect(() => {
    if (banner) onBanner?.(banner)
  }, [banner, onBanner])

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
    <BannerContext value={context}>
      {children}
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
        {banner && <Banner {...banner} onClose={() => context.clear()} style={style} />}
      </Animated.View>
    </BannerContext>
  )
}

function useShownBanner() {
  const [banner, setBanner] = useState<ShownBanner>()
  /** What `banner` becomes with the next drawing: one handler may call several times. */
  const latest = useRef<{ handle: BannerHandle; banner?: ShownBanner }>({ handle: 0 })

  const show = (handle: BannerHandle, next?: ShownBanner) => {
    latest.current = { handle, banner: next }
    setBanner(next)
    return handle
  }
  const add = (options: BannerOptions) => show(latest.current.handle + 1, { ...options, active: true })
  const clear = (handle?: BannerHandle) => {
    const shown = latest.current
    if (!shown.banner || (handle !== undefined && handle !== shown.handle)) return
    show(shown.handle)
    shown.banner.onClose?.()
  }
  return { banner, context: { add, clear } }
}
