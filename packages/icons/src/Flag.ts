/*
 * Builds Flag from Phosphor's Flag glyph, leaving the weight to createIcon.
 */
import { FlagIcon } from 'phosphor-react-native/src/icons/Flag'
import { createIcon } from './createIcon'

export const Flag = createIcon(FlagIcon)
