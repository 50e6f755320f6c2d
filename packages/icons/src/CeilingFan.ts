/*
 * Builds CeilingFan from Phosphor's Fan glyph, importing that glyph's module directly.
 */
import { FanIcon } from 'phosphor-react-native/src/icons/Fan'
import { createIcon } from './createIcon'

export const CeilingFan = createIcon(FanIcon)
