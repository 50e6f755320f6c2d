/*
 * Wraps Phosphor's WifiLow icon under the same name, without a weight.
 */
import { WifiLowIcon } from 'phosphor-react-native/src/icons/WifiLow'
import { createIcon } from './createIcon'

export const WifiLow = createIcon(WifiLowIcon)
