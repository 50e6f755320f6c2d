/*
 * Builds Lamp from Phosphor's Lamp, whereas both TableLamp icons are custom paths.
 */
import { LampIcon } from 'phosphor-react-native/src/icons/Lamp'
import { createIcon } from './createIcon'

export const Lamp = createIcon(LampIcon)
