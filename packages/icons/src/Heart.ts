/*
 * Builds Heart from Phosphor's Heart and passes no 'fill', unlike StarSolid.
 */
import { HeartIcon } from 'phosphor-react-native/src/icons/Heart'
import { createIcon } from './createIcon'

export const Heart = createIcon(HeartIcon)
