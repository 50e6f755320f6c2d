import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useSliderLook } from './looks'

interface SliderRangeProps {
  /** From 0 to 1. */
  percent: number
  disabled?: boolean
  fill?: string
  style?: StyleProp<ViewStyle>
}

/** The filled part of a track. */
export function SliderRange({ percent, disabled, fill, style }: SliderRangeProps) {
  const { look, height, rangeHeight, borderRadius, rangeColor } = useSliderLook(disabled)
  // A line begins before the handle and ends under it, so that its own ends never show.
  const share = look === 'line' ? (percent < 0.04 ? 0.045 : percent) * 98 : percent * 100
  return (
    <View
      style={[
        {
          position: 'absolute',
          top: (height - rangeHeight) / 2,
          // Over the channel's round end: where they only meet, some screens show a light line.
          left: look === 'channel' ? -1 : 0,
          width: `${share}%`,
          height: rangeHeight,
          borderRadius,
          backgroundColor: fill ?? rangeColor,
          pointerEvents: 'none',
        },
        style,
      ]}
    />
  )
}
