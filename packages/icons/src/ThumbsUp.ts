/*
 * Builds ThumbsUp from Phosphor's ThumbsUp glyph, leaving the weight to createIcon.
 */
import { ThumbsUpIcon } from 'phosphor-react-native/src/icons/ThumbsUp'
import { createIcon } from './createIcon'

export const ThumbsUp = createIcon(ThumbsUpIcon)
