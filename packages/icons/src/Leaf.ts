/*
 * Builds Leaf from Phosphor's Leaf glyph, leaving the weight to createIcon.
 */
import { LeafIcon } from 'phosphor-react-native/src/icons/Leaf'
import { createIcon } from './createIcon'

export const Leaf = createIcon(LeafIcon)
