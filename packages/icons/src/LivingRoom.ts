/*
 * Builds LivingRoom from Phosphor's Armchair; the sofa glyph belongs to Couch.
 */
import { ArmchairIcon } from 'phosphor-react-native/src/icons/Armchair'
import { createIcon } from './createIcon'

export const LivingRoom = createIcon(ArmchairIcon)
