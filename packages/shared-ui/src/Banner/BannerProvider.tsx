import { createContext, useContext, useEffect, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Banner, type BannerProps } from './Banner'
import { BannerLayer, type BannerLayerProps } from './BannerLayer'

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

interface BannerProviderProps extends Omit<BannerLayerProps, 'isShown'> {
  /** Learns of every banner when it shows. */
  onBanner?: (banner: ShownBanner) => void
  /** Of every banner. */
  style?: StyleProp<ViewStyle>
}

/** Shows one banner at a time over its content, until the banner is cleared or replaced. */
export function BannerProvider({ children, placement, insets, onBanner, style }: BannerProviderProps) {
  const { banner, context } = useShownBanner()

  useEffect(() => {
    if (banner) onBanner?.(banner)
  }, [banner, onBanner])

  return (
    <BannerContext value={context}>
      {children}
      <BannerLayer placement={placement} insets={insets} isShown={banner !== undefined}>
        {banner && <Banner {...banner} onClose={() => context.clear()} style={style} />}
      </BannerLayer>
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
