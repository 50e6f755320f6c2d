import { useTheme } from '@habitra/native-ui'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { BlurLayer } from './BlurLayer'
import { modalFrostedBackgroundOpacity, useFrostedBackgroundOpacity, type OpacitySuffix } from './colors'
import type { BlurType } from './types'

export interface FrostedGlassBackgroundProps {
  blurAmount?: number
  lightBlurType?: BlurType
  androidLightModeOpacity?: OpacitySuffix
  androidDarkModeOpacity?: OpacitySuffix
  /** As a # and six hex digits. */
  backgroundColor?: string
  /** Covers more, as behind what stands above a screen. */
  modal?: boolean
  /** Leaves only the blur. */
  removeOverlay?: boolean
  style?: StyleProp<ViewStyle>
}

/** Fills its parent with frosted glass: what is behind it shows through, blurred on an iPhone. */
export function FrostedGlassBackground({
  blurAmount = 15,
  lightBlurType = 'xlight',
  androidLightModeOpacity,
  androidDarkModeOpacity,
  backgroundColor,
  modal = false,
  removeOverlay = false,
  style,
}: FrostedGlassBackgroundProps) {
  const { isLightMode } = useTheme()
  const modeOpacity = useFrostedBackgroundOpacity(androidLightModeOpacity, androidDarkModeOpacity)
  const opacity = modal ? modalFrostedBackgroundOpacity : modeOpacity
  const layer = [StyleSheet.absoluteFill, { zIndex: 0 }, style]
  return (
    <>
      <BlurLayer type={isLightMode ? lightBlurType : undefined} amount={blurAmount} modal={modal} style={layer} />
      {!removeOverlay && backgroundColor && (
        <View style={[layer, { backgroundColor: `${backgroundColor}${opacity}` }]} />
      )}
    </>
  )
}
