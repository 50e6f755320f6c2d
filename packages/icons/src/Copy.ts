/*
 * Builds Copy from Phosphor's Copy glyph; Clipboard is a separate icon.
 */
import { CopyIcon } from 'phosphor-react-native/src/icons/Copy'
import { createIcon } from './createIcon'

export const Copy = createIcon(CopyIcon)
