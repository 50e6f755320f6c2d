/*
 * Builds CheckCircle from Phosphor's glyph, leaving the weight to createIcon.
 */
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle'
import { createIcon } from './createIcon'

export const CheckCircle = createIcon(CheckCircleIcon)
