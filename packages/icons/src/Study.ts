/*
 * Builds Study from Phosphor's BookOpen glyph, so it shows an open book.
 */
import { BookOpenIcon } from 'phosphor-react-native/src/icons/BookOpen'
import { createIcon } from './createIcon'

export const Study = createIcon(BookOpenIcon)
