/*
 * Builds Crosshair from Phosphor's Crosshair glyph, leaving the weight to createIcon.
 */
import { CrosshairIcon } from 'phosphor-react-native/src/icons/Crosshair'
import { createIcon } from './createIcon'

export const Crosshair = createIcon(CrosshairIcon)
