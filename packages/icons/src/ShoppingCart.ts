/*
 * Builds ShoppingCart from Phosphor's ShoppingCart glyph, leaving the weight to createIcon.
 */
import { ShoppingCartIcon } from 'phosphor-react-native/src/icons/ShoppingCart'
import { createIcon } from './createIcon'

export const ShoppingCart = createIcon(ShoppingCartIcon)
