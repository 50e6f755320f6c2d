/*
 * Draws a slider from a value that its caller keeps: the value's share of the way from `min` to
 * `max` places both the filled part and the handle. The container goes around the rest, because it
 * provides the look that the handle reads from context.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import type { SliderLook } from './looks'
import { invlerp } from './numbers'
import { SliderContainer } from './SliderContainer'
import { SliderHandle } from './SliderHandle'
import { SliderRange } from './SliderRange'
import { SliderTrack } from './SliderTrack'
import type { SliderValueProps } from './useSliderTrack'

export interface SliderBaseProps extends SliderValueProps {
  look?: SliderLook
  /** Colours of the track and of its filled part. */
  track?: string
  fill?: string
  style?: StyleProp<ViewStyle>
  trackStyle?: StyleProp<ViewStyle>
  rangeStyle?: StyleProp<ViewStyle>
  handleStyle?: StyleProp<ViewStyle>
}

export const useSliderPercent = (min: number, max: number, value: number) => invlerp(min, max, value)

/** A slider. Its handle moves when the reported value comes back as `value`. */
export function SliderBase({
  look,
  track,
  fill,
  style,
  trackStyle,
  rangeStyle,
  handleStyle,
  ...slider
}: SliderBaseProps) {
  // These defaults serve the drawing alone: `{...slider}` hands the track the props as they came.
  // Without a value the handle stands at `min`; 40 between 0 and 100 gives 0.4.
  const { value, min = 0, max = 100, disabled } = slider
  const percent = useSliderPercent(min, max, value ?? min)
  return (
    <SliderContainer look={look} disabled={disabled} fill={fill} style={style}>
      <SliderTrack {...slider} track={track} style={trackStyle}>
        <SliderRange percent={percent} disabled={disabled} fill={fill} style={rangeStyle} />
        <SliderHandle percent={percent} disabled={disabled} style={handleStyle} />
      </SliderTrack>
    </SliderContainer>
  )
}
