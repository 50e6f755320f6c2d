/*
 * Builds GroundsLandscaping from Phosphor's Tree glyph, so it shows one tree.
 */
import { TreeIcon } from 'phosphor-react-native/src/icons/Tree'
import { createIcon } from './createIcon'

export const GroundsLandscaping = createIcon(TreeIcon)
