import { createContext, useContext, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useSliderLook } from './looks'
import { useSliderTrack, type SliderValueProps } from './useSliderTrack'

const SliderTrackWidthContext = createContext(0)

/** Of the track around the calling view; 0 outside of one and before it has been laid out. */
export const useSliderTrackWidth = () => useContext(SliderTrackWidthContext)

export interface SliderTrackProps extends SliderValueProps {
  /** Stands on the track and takes no touches: the filled part and the handle. */
  children?: ReactNode
  /** The track's colour. */
  track?: string
  /** Of the area that takes touches. */
  style?: StyleProp<ViewStyle>
  /** Of the coloured track in it. */
  trackStyle?: StyleProp<ViewStyle>
}

/** Where a slider takes touches and keys. */
export function SliderTrack({ children, track, style, trackStyle, ...slider }: SliderTrackProps) {
  const { trackProps, width } = useSliderTrack(slider)
  const { height, trackHeight, borderRadius, trackColor } = useSliderLook(slider.disabled)
  return (
    <View {...trackProps} style={[{ height }, !slider.disabled && draggable, style]}>
      {/* Fingers need more than the channel's height. */}
      <View style={{ position: 'absolute', top: (height - 44) / 2, bottom: (height - 44) / 2, left: 0, right: 0 }} />
      <View
        style={[
          {
            position: 'absolute',
            top: (height - trackHeight) / 2,
            left: 0,
            right: 0,
            height: trackHeight,
            borderRadius,
            backgroundColor: track ?? trackColor,
            pointerEvents: 'none',
          },
          trackStyle,
        ]}
      />
      <SliderTrackWidthContext value={width}>{children}</SliderTrackWidthContext>
    </View>
  )
}

/** A browser goes on scrolling the page up and down, and leaves the other direction to the slider. */
const draggable = { cursor: 'pointer', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle
