/*
 * Builds HappyFace from Phosphor's Smiley; NeutralFace uses the SmileyMeh glyph.
 */
import { SmileyIcon } from 'phosphor-react-native/src/icons/Smiley'
import { createIcon } from './createIcon'

export const HappyFace = createIcon(SmileyIcon)
