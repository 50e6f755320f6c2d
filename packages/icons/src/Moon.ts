/*
 * Builds Moon from Phosphor's Moon glyph, leaving the weight to createIcon.
 */
import { MoonIcon } from 'phosphor-react-native/src/icons/Moon'
import { createIcon } from './createIcon'

export const Moon = createIcon(MoonIcon)
