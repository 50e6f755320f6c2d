/*
 * Builds Crib from Phosphor's Baby glyph, so it shows a baby.
 */
import { BabyIcon } from 'phosphor-react-native/src/icons/Baby'
import { createIcon } from './createIcon'

export const Crib = createIcon(BabyIcon)
