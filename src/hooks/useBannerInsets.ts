import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { footHeightsAtom } from '../app/store/atoms/banners'
import { useKeyboardHeight } from './useKeyboardHeight'

/** Between a banner and what it keeps clear of. */
const GAP = 12

/** How far banners stand from the edges of the window. */
export function useBannerInsets() {
  const insets = useSafeAreaInsets()
  const heights = useAtomValue(footHeightsAtom)
  const keyboard = useKeyboardHeight()
  const covered = keyboard && Platform.OS === 'android' ? keyboard + insets.bottom : keyboard
  return { ...insets, bottom: Math.max(insets.bottom + 24, ...[...heights, covered].map((height) => height + GAP)) }
}

/** Keeps banners clear of what the caller draws at the foot of the window, so high; 0 while it is out of sight. */
export function useFootHeight(height: number) {
  const setHeights = useSetAtom(footHeightsAtom)
  useEffect(() => {
    if (!height) return
    setHeights((heights) => [...heights, height])
    return () => setHeights((heights) => heights.filter((_, index) => index !== heights.indexOf(height)))
  }, [height, setHeights])
}
