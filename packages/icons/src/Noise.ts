/*
 * Builds Noise from Phosphor's Megaphone; Speaker uses the hi-fi glyph instead.
 */
import { MegaphoneIcon } from 'phosphor-react-native/src/icons/Megaphone'
import { createIcon } from './createIcon'

export const Noise = createIcon(MegaphoneIcon)
