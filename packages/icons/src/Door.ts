/*
 * Builds Door from Phosphor's Door glyph; DoorOpen has its own glyph.
 */
import { DoorIcon } from 'phosphor-react-native/src/icons/Door'
import { createIcon } from './createIcon'

export const Door = createIcon(DoorIcon)
