/*
 * Builds List from ListBullets; Phosphor's own List glyph serves Hamburger.
 */
import { ListBulletsIcon } from 'phosphor-react-native/src/icons/ListBullets'
import { createIcon } from './createIcon'

export const List = createIcon(ListBulletsIcon)
