import { createContext, useContext, useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { BannerLayer, type BannerLayerProps } from '../Banner/BannerLayer'
import { useKitTexts } from '../kitTexts'
import { StatusBanner, type StatusBannerProps } from './StatusBanner'

export interface StatusBannerOptions extends Omit<StatusBannerProps, 'style'> {
  /** Called when the resident dismisses the banner. */
  onDismiss?: () => void
}

export type ShownStatusBanner = StatusBannerOptions & { active: true }

interface StatusBannerContextValue {
  /** Shows the banner in place of any other; it stays until it is cleared. */
  addStatusBanner: (options: StatusBannerOptions) => void
  clearStatusBanner: () => void
}

export const StatusBannerContext = createContext<StatusBannerContextValue>({
  addStatusBanner: () => undefined,
  clearStatusBanner: () => undefined,
})

export const useStatusBanner = () => useContext(StatusBannerContext)

export interface StatusBannerProviderProps extends Omit<BannerLayerProps, 'isShown'> {
  /** Learns of every banner when it shows. */
  onStatusBanner?: (banner: ShownStatusBanner) => void
  /** Of every banner. */
  style?: StyleProp<ViewStyle>
}

/** Shows one status banner at a time over its content. */
export function StatusBannerProvider({
  children,
  placement,
  insets,
  onStatusBanner,
  style,
}: StatusBannerProviderProps) {
  const texts = useKitTexts()
  const [banner, setBanner] = useState<ShownStatusBanner>()

  useEffect(() => {
    if (banner) onStatusBanner?.(banner)
  }, [banner, onStatusBanner])

  const clearStatusBanner = () => setBanner(undefined)
  const context: StatusBannerContextValue = {
    addStatusBanner: (options) => setBanner({ ...options, active: true }),
    clearStatusBanner,
  }
  /** Cleared first: `onDismiss` may bring in the next banner. */
  const dismiss = () => {
    clearStatusBanner()
    banner?.onDismiss?.()
  }

  return (
    <StatusBannerContext value={context}>
      {children}
      <BannerLayer placement={placement} insets={insets} isShown={banner !== undefined}>
        {banner && (
          <StatusBanner
            {...banner}
            actions={[...(banner.actions ?? []), { label: texts.dismiss, onPress: dismiss }]}
            style={style}
          />
        )}
      </BannerLayer>
    </StatusBannerContext>
  )
}
