/*
 * Builds Desk from Phosphor's Desk glyph; DeskLamp is a custom path.
 */
import { DeskIcon } from 'phosphor-react-native/src/icons/Desk'
import { createIcon } from './createIcon'

export const Desk = createIcon(DeskIcon)
