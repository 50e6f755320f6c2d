/*
 * Builds ChevronRight from Phosphor's separate CaretRight glyph, not by rotation.
 */
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight'
import { createIcon } from './createIcon'

export const ChevronRight = createIcon(CaretRightIcon)
