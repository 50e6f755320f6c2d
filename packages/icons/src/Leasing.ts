/*
 * Builds Leasing from Phosphor's Scroll glyph, so it shows a paper scroll.
 */
import { ScrollIcon } from 'phosphor-react-native/src/icons/Scroll'
import { createIcon } from './createIcon'

export const Leasing = createIcon(ScrollIcon)
