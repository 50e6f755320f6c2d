/*
 * Builds Stove from Phosphor's CookingPot, so it shows a pot.
 */
import { CookingPotIcon } from 'phosphor-react-native/src/icons/CookingPot'
import { createIcon } from './createIcon'

export const Stove = createIcon(CookingPotIcon)
