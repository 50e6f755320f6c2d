/*
 * Builds Notification from Phosphor's Bell; SmartDoorBell is a custom path.
 */
import { BellIcon } from 'phosphor-react-native/src/icons/Bell'
import { createIcon } from './createIcon'

export const Notification = createIcon(BellIcon)
