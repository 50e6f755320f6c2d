/*
 * Builds Directions from Phosphor's Signpost glyph, not from an arrow.
 */
import { SignpostIcon } from 'phosphor-react-native/src/icons/Signpost'
import { createIcon } from './createIcon'

export const Directions = createIcon(SignpostIcon)
