/*
 * Builds DoorOpen from Phosphor's separate open-door glyph, not a Door variant.
 */
import { DoorOpenIcon } from 'phosphor-react-native/src/icons/DoorOpen'
import { createIcon } from './createIcon'

export const DoorOpen = createIcon(DoorOpenIcon)
