import { BlurView } from 'expo-blur'
import type { BlurLayerProps } from './types'

const tints = { xlight: 'extraLight', light: 'light', dark: 'dark' } as const

export const BlurLayer = ({ type, amount, style }: BlurLayerProps) => (
  // The blur is a view inside, which would fill round corners.
  <BlurView
    aria-hidden
    tint={type ? tints[type] : 'default'}
    intensity={amount}
    style={[style, { overflow: 'hidden' }]}
  />
)
