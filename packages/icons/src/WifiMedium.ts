/*
 * Wraps Phosphor's WifiMedium icon under the same name, without a weight.
 */
import { WifiMediumIcon } from 'phosphor-react-native/src/icons/WifiMedium'
import { createIcon } from './createIcon'

export const WifiMedium = createIcon(WifiMediumIcon)
