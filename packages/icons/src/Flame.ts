/*
 * Builds Flame from Phosphor's Fire glyph, with no weight given.
 */
import { FireIcon } from 'phosphor-react-native/src/icons/Fire'
import { createIcon } from './createIcon'

export const Flame = createIcon(FireIcon)
