/*
 * Builds Nursery from BabyCarriage, while Crib uses Phosphor's Baby glyph.
 */
import { BabyCarriageIcon } from 'phosphor-react-native/src/icons/BabyCarriage'
import { createIcon } from './createIcon'

export const Nursery = createIcon(BabyCarriageIcon)
