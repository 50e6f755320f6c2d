export { PinchableImage } from './PinchableImage'
