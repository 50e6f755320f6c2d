import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface LevelSliderProps {
  'aria-label'?: string
  value?: number
  minimumValue?: number
  maximumValue?: number
  /** Of the steps that a screen reader takes. */
  step?: number
  disabled?: boolean
  /** Every level while the thumb moves. */
  onSlidingLevelChange?: (level: number) => void
  /** The level that was chosen. */
  onValueChange?: (level: number) => void
  /** Whether a finger is on the slider. */
  setActive?: (isActive: boolean) => void
  style?: StyleProp<ViewStyle>
}

export interface SliderA11yWrapperProps extends LevelSliderProps {
  /** The slider for the eyes. */
  children: ReactElement
}
