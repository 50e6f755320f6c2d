/*
 * Builds Printer from Phosphor's Printer glyph, leaving the weight to createIcon.
 */
import { PrinterIcon } from 'phosphor-react-native/src/icons/Printer'
import { createIcon } from './createIcon'

export const Printer = createIcon(PrinterIcon)
