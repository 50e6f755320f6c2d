export { ColorPicker, type ColorPickerProps } from './ColorPicker'
export { ColorSpectrum } from './ColorSpectrum'
export { ColorSwatches } from './ColorSwatches'
export { HueSlider } from './HueSlider'
