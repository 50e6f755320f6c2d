export { SelectWheel, type SelectWheelProps } from './SelectWheel'
export { Wheel, type WheelOption, type WheelProps } from './Wheel'
export { WheelColumn } from './WheelColumn'
