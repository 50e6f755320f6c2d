import { BlurView } from 'expo-blur'
import type { BlurLayerProps } from './types'

const tints = { xlight: 'extraLight', light: 'light', dark: 'dark' } as const

export const BlurLayer = ({ type = 'dark', style }: BlurLayerProps) => (
  // The blur is a view inside, which would fill round corners.
  <BlurView
    aria-hidden
    tint={tints[type]}
    // A share of the whole effect, its colour included: with less of it, texts below would show through.
    intensity={100}
    style={[style, { overflow: 'hidden' }]}
  />
)
