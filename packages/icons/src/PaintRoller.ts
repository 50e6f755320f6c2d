/*
 * Builds PaintRoller from Phosphor's PaintRoller glyph, leaving the weight to createIcon.
 */
import { PaintRollerIcon } from 'phosphor-react-native/src/icons/PaintRoller'
import { createIcon } from './createIcon'

export const PaintRoller = createIcon(PaintRollerIcon)
