import { Platform, View } from 'react-native'
import type { BlurLayerProps } from './types'

/**
 * Only an iPhone always blurs what is behind. A browser does so below a modal, where nothing moves and texts would be read
 * along; elsewhere the colour alone covers it.
 */
export const BlurLayer = ({ modal, amount, style }: BlurLayerProps) =>
  modal && Platform.OS === 'web' && <View style={[style, blur(amount)]} />

const blur = (amount: number): object => ({ backdropFilter: `blur(${amount}px)` })
