/*
 * Builds Cloud from Phosphor's plain Cloud glyph, without arrow or weather marks.
 */
import { CloudIcon } from 'phosphor-react-native/src/icons/Cloud'
import { createIcon } from './createIcon'

export const Cloud = createIcon(CloudIcon)
