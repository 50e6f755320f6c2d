/*
 * Builds Launch from ArrowSquareOut, an arrow leaving a box; Rocket is separate.
 */
import { ArrowSquareOutIcon } from 'phosphor-react-native/src/icons/ArrowSquareOut'
import { createIcon } from './createIcon'

export const Launch = createIcon(ArrowSquareOutIcon)
