/*
 * Builds PolicyViolation from Phosphor's Gavel glyph, not from a warning sign.
 */
import { GavelIcon } from 'phosphor-react-native/src/icons/Gavel'
import { createIcon } from './createIcon'

export const PolicyViolation = createIcon(GavelIcon)
