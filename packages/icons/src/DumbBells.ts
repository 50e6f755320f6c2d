/*
 * Builds DumbBells from Phosphor's Barbell glyph, with no weight given.
 */
import { BarbellIcon } from 'phosphor-react-native/src/icons/Barbell'
import { createIcon } from './createIcon'

export const DumbBells = createIcon(BarbellIcon)
