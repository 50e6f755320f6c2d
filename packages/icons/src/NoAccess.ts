/*
 * Builds NoAccess from Phosphor's Prohibit, a circle crossed by a slash.
 */
import { ProhibitIcon } from 'phosphor-react-native/src/icons/Prohibit'
import { createIcon } from './createIcon'

export const NoAccess = createIcon(ProhibitIcon)
