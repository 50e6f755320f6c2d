/*
 * Builds Hub from Phosphor's Broadcast glyph, so it shows radiating signal waves.
 */
import { BroadcastIcon } from 'phosphor-react-native/src/icons/Broadcast'
import { createIcon } from './createIcon'

export const Hub = createIcon(BroadcastIcon)
