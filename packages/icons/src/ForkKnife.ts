/*
 * Builds ForkKnife from Phosphor's glyph showing both utensils, with no weight given.
 */
import { ForkKnifeIcon } from 'phosphor-react-native/src/icons/ForkKnife'
import { createIcon } from './createIcon'

export const ForkKnife = createIcon(ForkKnifeIcon)
