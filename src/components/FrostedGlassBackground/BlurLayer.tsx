import type { ReactNode } from 'react'
import type { BlurLayerProps } from './types'

/** Only an iPhone blurs what is behind; elsewhere the colour alone covers it. */
export const BlurLayer: (props: BlurLayerProps) => ReactNode = () => null
