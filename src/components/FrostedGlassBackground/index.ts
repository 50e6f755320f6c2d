export {
  modalFrostedBackgroundOpacity,
  useFrostedBackgroundOpacity,
  usePlatformBackgroundColor,
  type OpacitySuffix,
} from './colors'
export { FrostedGlassBackground, type FrostedGlassBackgroundProps } from './FrostedGlassBackground'
export type { BlurType } from './types'
