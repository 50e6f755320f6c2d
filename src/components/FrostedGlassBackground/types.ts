import type { StyleProp, ViewStyle } from 'react-native'

export type BlurType = 'xlight' | 'light' | 'dark'

export interface BlurLayerProps {
  /** Absent: as the system likes it. */
  type?: BlurType
  amount: number
  style: StyleProp<ViewStyle>
}
