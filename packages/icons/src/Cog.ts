/*
 * Builds Cog from GearSix, Phosphor's six-toothed variant of the gear.
 */
import { GearSixIcon } from 'phosphor-react-native/src/icons/GearSix'
import { createIcon } from './createIcon'

export const Cog = createIcon(GearSixIcon)
