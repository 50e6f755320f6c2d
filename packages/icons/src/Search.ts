/*
 * Builds Search from the glyph that Phosphor calls MagnifyingGlass.
 */
import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass'
import { createIcon } from './createIcon'

export const Search = createIcon(MagnifyingGlassIcon)
