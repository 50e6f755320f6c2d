export { SliderBase, SliderContainer } from './Slider'
