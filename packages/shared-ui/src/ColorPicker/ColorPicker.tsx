import type { HSV } from '@habitra/utils'
import { View } from 'react-native'
import { useSliderPercent } from '../Slider/SliderBase'
import { ColorSpectrum } from './ColorSpectrum'
import { ColorSwatches } from './ColorSwatches'
import { HueSlider } from './HueSlider'

export interface ColorPickerProps {
  value: HSV
  onValueChange?: (color: HSV) => void
  swatchesOnly?: boolean
  /** Called once a swatch has been chosen, which as a rule ends the choice. */
  onToggle?: () => void
}

const hues = { min: 0, max: 359 }

/** Ready colours, and below them any other. */
export function ColorPicker({ value, onValueChange = () => {}, swatchesOnly = false, onToggle }: ColorPickerProps) {
  const percent = useSliderPercent(hues.min, hues.max, value.h)
  return (
    <View style={{ width: '100%', minWidth: 246, maxWidth: 280 }}>
      <ColorSwatches setValue={onValueChange} onToggle={onToggle} />
      {!swatchesOnly && (
        <>
          <ColorSpectrum value={value} onValueChange={onValueChange} />
          <HueSlider
            {...hues}
            hueValue={value.h}
            percent={percent}
            onHueChange={(h) => onValueChange({ ...value, h })}
          />
        </>
      )}
    </View>
  )
}
