/*
 * Builds ChevronUp from the glyph that Phosphor calls CaretUp.
 */
import { CaretUpIcon } from 'phosphor-react-native/src/icons/CaretUp'
import { createIcon } from './createIcon'

export const ChevronUp = createIcon(CaretUpIcon)
