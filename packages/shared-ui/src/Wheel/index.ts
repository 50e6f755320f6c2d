export { Wheel, type WheelOption, type WheelProps } from './Wheel'
