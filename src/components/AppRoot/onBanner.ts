import type { BannerOptions } from '@habitra/native-ui'
import { AccessibilityInfo } from 'react-native'

/** Makes screen readers announce a banner. */
export function onBanner({ color, title, children }: BannerOptions) {
  console.log('onBanner called with:', { color }) // Its texts can hold names, and crash reports carry the log.
  const text = [title, children].find((part) => typeof part === 'string')
  if (typeof text === 'string') AccessibilityInfo.announceForAccessibility(text)
}
