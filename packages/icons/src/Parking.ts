/*
 * Builds Parking from LetterCircleP, a letter P inside a circle.
 */
import { LetterCirclePIcon } from 'phosphor-react-native/src/icons/LetterCircleP'
import { createIcon } from './createIcon'

export const Parking = createIcon(LetterCirclePIcon)
