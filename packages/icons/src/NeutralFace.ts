/*
 * Builds NeutralFace from SmileyMeh, the straight-mouthed relative of HappyFace's Smiley.
 */
import { SmileyMehIcon } from 'phosphor-react-native/src/icons/SmileyMeh'
import { createIcon } from './createIcon'

export const NeutralFace = createIcon(SmileyMehIcon)
