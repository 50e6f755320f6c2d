import { useTheme } from '@habitra/tokens'
import { useOwnTexts } from '../kitTexts'
import { LinearGradient } from '../LinearGradient'
import { SliderContainer } from '../Slider/SliderContainer'
import { SliderHandle } from '../Slider/SliderHandle'
import { SliderTrack } from '../Slider/SliderTrack'
import { english, spanish } from './strings'

interface HueSliderProps {
  min: number
  max: number
  hueValue?: number
  /** Where the knob stands, from 0 to 1. */
  percent: number
  onHueChange: (hue: number) => void
}

const rainbow = ['#f00', '#ff0', '#0f0', '#0ff', '#00f', '#f0f', '#f00'] as const

export function HueSlider({ min, max, hueValue = 0, percent, onHueChange }: HueSliderProps) {
  const { rounding } = useTheme()
  const { hue } = useOwnTexts(english, spanish)
  return (
    <SliderContainer look="line">
      <SliderTrack
        aria-label={hue}
        aria-valuetext={`${hueValue}°`}
        min={min}
        max={max}
        value={hueValue}
        onValueChange={onHueChange}
        track="transparent"
      >
        <LinearGradient
          colors={rainbow}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={{
            position: 'absolute',
            top: 12,
            left: 0,
            right: 0,
            height: 16,
            borderRadius: rounding.md,
            pointerEvents: 'none',
          }}
        />
        <SliderHandle percent={percent} />
      </SliderTrack>
    </SliderContainer>
  )
}
