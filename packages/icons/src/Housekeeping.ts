/*
 * Builds Housekeeping from Phosphor's Broom glyph, with no weight given.
 */
import { BroomIcon } from 'phosphor-react-native/src/icons/Broom'
import { createIcon } from './createIcon'

export const Housekeeping = createIcon(BroomIcon)
