/*
 * Builds Unlock from Phosphor's LockOpen icon, with no weight passed.
 */
import { LockOpenIcon } from 'phosphor-react-native/src/icons/LockOpen'
import { createIcon } from './createIcon'

export const Unlock = createIcon(LockOpenIcon)
