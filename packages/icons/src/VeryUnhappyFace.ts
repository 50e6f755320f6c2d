/*
 * Uses Phosphor's angry smiley, a step beyond the sad one in UnhappyFace.
 */
import { SmileyAngryIcon } from 'phosphor-react-native/src/icons/SmileyAngry'
import { createIcon } from './createIcon'

export const VeryUnhappyFace = createIcon(SmileyAngryIcon)
