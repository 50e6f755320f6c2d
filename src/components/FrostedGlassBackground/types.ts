import type { StyleProp, ViewStyle } from 'react-native'

export type BlurType = 'xlight' | 'light' | 'dark'

export interface BlurLayerProps {
  /** Absent in dark mode. */
  type?: BlurType
  /** Pixels, in a browser: an iPhone's blur has a strength of its own. */
  amount: number
  /** Behind what stands above a screen. */
  modal: boolean
  style: StyleProp<ViewStyle>
}
