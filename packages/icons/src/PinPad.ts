/*
 * Builds PinPad from the glyph that Phosphor calls Numpad.
 */
import { NumpadIcon } from 'phosphor-react-native/src/icons/Numpad'
import { createIcon } from './createIcon'

export const PinPad = createIcon(NumpadIcon)
