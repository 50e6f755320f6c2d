import type { StyleProp, ViewStyle } from 'react-native'

export type BlurType = 'xlight' | 'light' | 'dark'

export interface BlurLayerProps {
  /** Absent: as the system likes it. */
  type?: BlurType
  amount: number
  /** Behind what stands above a screen. */
  modal: boolean
  style: StyleProp<ViewStyle>
}
