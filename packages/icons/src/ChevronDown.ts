/*
 * Builds ChevronDown from the glyph that Phosphor calls CaretDown.
 */
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown'
import { createIcon } from './createIcon'

export const ChevronDown = createIcon(CaretDownIcon)
