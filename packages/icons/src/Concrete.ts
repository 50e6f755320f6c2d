/*
 * Builds Concrete from Phosphor's Wall glyph, so it shows a brick wall.
 */
import { WallIcon } from 'phosphor-react-native/src/icons/Wall'
import { createIcon } from './createIcon'

export const Concrete = createIcon(WallIcon)
