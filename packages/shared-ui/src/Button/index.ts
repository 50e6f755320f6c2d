export { Button, type ButtonProps } from './Button'
export { ButtonAdornment, type ButtonAdornmentProps } from './ButtonAdornment'
export type { ButtonPressState } from './ButtonBase'
export {
  getButtonIconColorStyles,
  getButtonStyles,
  getButtonTextColorStyles,
  useButtonStyles,
  type ButtonColor,
  type ButtonSize,
  type ButtonVariation,
} from './buttonStyles'
export { LongPress } from './LongPress'
export { useLongPress } from './useLongPress'
