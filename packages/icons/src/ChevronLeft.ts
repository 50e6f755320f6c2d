/*
 * Builds ChevronLeft from CaretLeft; the glyph is fixed, not direction-aware here.
 */
import { CaretLeftIcon } from 'phosphor-react-native/src/icons/CaretLeft'
import { createIcon } from './createIcon'

export const ChevronLeft = createIcon(CaretLeftIcon)
