export { Radio, type RadioProps } from './Radio'
export { RadioPressable, type RadioPressableProps } from './RadioPressable'
export { useRadioKeys } from './useRadioKeys'
