/*
 * Builds HardHat from Phosphor's HardHat glyph, leaving the weight to createIcon.
 */
import { HardHatIcon } from 'phosphor-react-native/src/icons/HardHat'
import { createIcon } from './createIcon'

export const HardHat = createIcon(HardHatIcon)
