import { getDefaultHeaderHeight, useHeaderHeight } from '@react-navigation/elements'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Below the status bar, of a header without big title and banner. */
const HEIGHT = 44

/**
 * What a header that floats over its screen covers. Until the toolkit has measured it, it takes the height of its own
 * header, and the screen would jump right after it has opened.
 */
export function useFloatingHeaderHeight() {
  const height = useHeaderHeight()
  const { top } = useSafeAreaInsets()
  const isGuess = height === getDefaultHeaderHeight(useWindowDimensions(), false, top)
  return isGuess ? top + HEIGHT : height
}
