/*
 * Builds Offline from WifiSlash, Phosphor's Wi-Fi symbol with a line through it.
 */
import { WifiSlashIcon } from 'phosphor-react-native/src/icons/WifiSlash'
import { createIcon } from './createIcon'

export const Offline = createIcon(WifiSlashIcon)
