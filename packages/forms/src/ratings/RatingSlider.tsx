/*
 * Lets a rating be chosen by sliding along a row of icons. The track reports steps of 0.5 from -1
 * up to the last item, and `toWhole` rounds them when only whole items count. The icons ignore
 * touches, leaving these to the track.
 */
import { SliderContainer, SliderTrack } from '@habitra/shared-ui'
import { useRef } from 'react'
import { View } from 'react-native'
import { getFill, NO_RATING } from './marks'
import { RatingIcon, type RatingIconLook } from './RatingIcon'

interface RatingSliderProps extends RatingIconLook {
  value?: number
  onSelect: (value: number) => void
  numItems?: number
  precision?: 1 | 0.5
  disabled?: boolean
  'aria-label'?: string
  'aria-valuetext'?: string
}

/** A row of stars to slide a finger over. */
export function RatingSlider({
  value = NO_RATING,
  onSelect,
  numItems = 5,
  precision = 1,
  disabled = false,
  'aria-label': label,
  'aria-valuetext': valueText,
  ...icon
}: RatingSliderProps) {
  const { size = 24 } = icon
  // A ref, as `toWhole` needs the current state without a new render. From 3, a finger at 1.5
  // gives 2, but a key going from 2 to 1.5 gives 1. Adding 0 turns the -0 that `Math.ceil(-0.5)`
  // yields into 0.
  const isFingerOn = useRef(false)

  /** A finger fills the star that it is on; a key takes one more or one less. */
  const toWhole = (chosen: number) =>
    isFingerOn.current || chosen > value ? Math.ceil(chosen) + 0 : Math.floor(chosen)

  // Exactly as wide as its icons, so positions on the track match them.
  return (
    <SliderContainer look="line" style={{ flexGrow: 0, width: numItems * size }}>
      <SliderTrack
        aria-label={label}
        aria-valuetext={valueText}
        min={NO_RATING}
        max={numItems - 1}
        step={0.5}
        value={value}
        disabled={disabled}
        onValueChange={(chosen) => onSelect(precision === 1 ? toWhole(chosen) : chosen)}
        setActive={(isActive) => {
          isFingerOn.current = isActive
        }}
        track="transparent"
        style={{ justifyContent: 'center' }}
      >
        <View style={{ flexDirection: 'row', pointerEvents: 'none', opacity: disabled ? 0.6 : 1 }}>
          {Array.from({ length: numItems }, (_, item) => (
            <RatingIcon key={item} {...icon} fill={getFill(item, { value })} />
          ))}
        </View>
      </SliderTrack>
    </SliderContainer>
  )
}
