import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { useOfflineBannerContext } from './OfflineBannerContext'

/** For a screen without the app's header: shows the banner above its content. */
export function ScreenWithOfflineBanner({ children }: PropsWithChildren) {
  const { banner } = useOfflineBannerContext()
  if (!banner) return children
  return (
    <View style={{ flex: 1 }}>
      {banner}
      {children}
    </View>
  )
}
