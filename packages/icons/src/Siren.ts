/*
 * Builds Siren from Phosphor's Siren glyph, leaving the weight to createIcon.
 */
import { SirenIcon } from 'phosphor-react-native/src/icons/Siren'
import { createIcon } from './createIcon'

export const Siren = createIcon(SirenIcon)
