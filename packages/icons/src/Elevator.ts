/*
 * Builds Elevator from Phosphor's glyph of that name, with no weight given.
 */
import { ElevatorIcon } from 'phosphor-react-native/src/icons/Elevator'
import { createIcon } from './createIcon'

export const Elevator = createIcon(ElevatorIcon)
