/*
 * Builds WireDisconnected from Phosphor's Plugs icon, with no weight passed.
 */
import { PlugsIcon } from 'phosphor-react-native/src/icons/Plugs'
import { createIcon } from './createIcon'

export const WireDisconnected = createIcon(PlugsIcon)
