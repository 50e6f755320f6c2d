/*
 * Uses Phosphor's winking smiley as the happiest face of the set.
 */
import { SmileyWinkIcon } from 'phosphor-react-native/src/icons/SmileyWink'
import { createIcon } from './createIcon'

export const VeryHappyFace = createIcon(SmileyWinkIcon)
