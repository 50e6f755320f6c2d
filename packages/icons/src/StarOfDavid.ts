/*
 * Builds StarOfDavid from Phosphor's six-pointed star, separate from StarSolid's Star.
 */
import { StarOfDavidIcon } from 'phosphor-react-native/src/icons/StarOfDavid'
import { createIcon } from './createIcon'

export const StarOfDavid = createIcon(StarOfDavidIcon)
