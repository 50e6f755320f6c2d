import { getDefaultHeaderHeight, useHeaderHeight } from '@react-navigation/elements'
import { useState } from 'react'
import { Platform, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Below the status bar, of a header without big title and banner. */
const HEIGHT = 44
/** The same of an Android phone's own header. */
const ANDROID_HEIGHT = 56

/**
 * What a header that floats over its screen covers. Until the toolkit has measured it, it takes the height of its own
 * header, and the screen would jump right after it has opened. In the browser the header of a covered screen has no
 * height: the list below it would get shorter, and lose its place at the end.
 */
export function useFloatingHeaderHeight() {
  const height = useHeaderHeight()
  const { top } = useSafeAreaInsets()
  const guess = getDefaultHeaderHeight(useWindowDimensions(), false, top)
  const isGuess = height === (Platform.OS === 'android' ? top + ANDROID_HEIGHT : guess)
  const [measured, setMeasured] = useState<number>()
  if (height > 0 && !isGuess && height !== measured) setMeasured(height)
  return measured ?? top + HEIGHT
}
