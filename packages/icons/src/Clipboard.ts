/*
 * Builds Clipboard from Phosphor's glyph of that name, with no weight given.
 */
import { ClipboardIcon } from 'phosphor-react-native/src/icons/Clipboard'
import { createIcon } from './createIcon'

export const Clipboard = createIcon(ClipboardIcon)
