/*
 * Wraps Phosphor's WifiHigh icon, the counterpart of WifiMedium and WifiLow.
 */
import { WifiHighIcon } from 'phosphor-react-native/src/icons/WifiHigh'
import { createIcon } from './createIcon'

export const WifiHigh = createIcon(WifiHighIcon)
