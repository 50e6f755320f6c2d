import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { Platform, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Of the floating bar. */
export const TABBAR_HEIGHT = 64

/** `bottom` is what the screens of the tabs keep free for the bar. */
export function useBottomTabInsets() {
  const { bottom: safeArea } = useSafeAreaInsets()
  const { height: window } = useWindowDimensions()
  const { spacing } = useTheme()
  const below = getPhoneSystem() === 'ios' ? Math.max(safeArea, 0.04 * window) : safeArea + spacing.sm
  return { bottom: below + TABBAR_HEIGHT, height: TABBAR_HEIGHT }
}

/** How far above the window's edge a floating button stands. */
export function useFABBottomTabInset() {
  const { spacing } = useTheme()
  return useBottomTabInsets().bottom + spacing.md
}

/**
 * For a list between bars that float over its ends, as high as given. The browser would else call a card reached by the
 * keyboard visible below them.
 */
export const keepFocusBetween = (scrollPaddingTop: number, scrollPaddingBottom: number): object =>
  Platform.select({ web: { scrollPaddingTop, scrollPaddingBottom }, default: {} })
