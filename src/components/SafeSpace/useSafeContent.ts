import type { ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface Content extends ViewStyle {
  padding?: number
  paddingVertical?: number
  paddingBottom?: number
}

/**
 * The `contentContainerStyle` of what scrolls down to the window's edge: its end stays clear of the phone's own bar. Where a
 * `ScreenFoot` or the tab bar stands below, they keep that room.
 */
export function useSafeContent(content: Content = {}, isAtEdge = true): ViewStyle {
  const { bottom } = useSafeAreaInsets()
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = content
  return isAtEdge ? { ...content, paddingBottom: paddingBottom + bottom } : content
}
