/*
 * Builds CommonArea from Phosphor's Park glyph, so it shows an outdoor scene.
 */
import { ParkIcon } from 'phosphor-react-native/src/icons/Park'
import { createIcon } from './createIcon'

export const CommonArea = createIcon(ParkIcon)
