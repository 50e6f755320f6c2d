/*
 * Builds Flower from Phosphor's Flower glyph; Leaf is a separate icon.
 */
import { FlowerIcon } from 'phosphor-react-native/src/icons/Flower'
import { createIcon } from './createIcon'

export const Flower = createIcon(FlowerIcon)
