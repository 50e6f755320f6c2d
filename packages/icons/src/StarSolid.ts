/*
 * Builds StarSolid from Phosphor's Star; the 'fill' weight makes it solid.
 */
import { StarIcon } from 'phosphor-react-native/src/icons/Star'
import { createIcon } from './createIcon'

export const StarSolid = createIcon(StarIcon, 'fill')
