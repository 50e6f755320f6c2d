/*
 * Builds GarageDoorClosed from Phosphor's Garage, whereas GarageDoorOpen is a custom path.
 */
import { GarageIcon } from 'phosphor-react-native/src/icons/Garage'
import { createIcon } from './createIcon'

export const GarageDoorClosed = createIcon(GarageIcon)
