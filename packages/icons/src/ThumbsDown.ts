/*
 * Builds ThumbsDown from Phosphor's own glyph, not by flipping ThumbsUp.
 */
import { ThumbsDownIcon } from 'phosphor-react-native/src/icons/ThumbsDown'
import { createIcon } from './createIcon'

export const ThumbsDown = createIcon(ThumbsDownIcon)
