/*
 * Builds Hamburger from Phosphor's List; the List icon here uses ListBullets.
 */
import { ListIcon } from 'phosphor-react-native/src/icons/List'
import { createIcon } from './createIcon'

export const Hamburger = createIcon(ListIcon)
