import { Platform, View } from 'react-native'
import type { BlurLayerProps } from './types'

/**
 * Only iPhones always blur what is behind. Browsers do so only below a modal, where nothing moves and texts would show
 * through; elsewhere the colour alone covers it.
 */
export const BlurLayer = ({ modal, amount, style }: BlurLayerProps) =>
  modal && Platform.OS === 'web' && <View style={[style, blur(amount)]} />

const blur = (amount: number): object => ({ backdropFilter: `blur(${amount}px)` })
