/*
 * Builds Close from Phosphor's X, the bare cross without a circle.
 */
import { XIcon } from 'phosphor-react-native/src/icons/X'
import { createIcon } from './createIcon'

export const Close = createIcon(XIcon)
