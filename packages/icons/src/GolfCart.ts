/*
 * Builds GolfCart from Phosphor's Golf glyph, which shows no vehicle.
 */
import { GolfIcon } from 'phosphor-react-native/src/icons/Golf'
import { createIcon } from './createIcon'

export const GolfCart = createIcon(GolfIcon)
