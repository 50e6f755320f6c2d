/*
 * Builds QuestionCircleBorder from Phosphor's Question, whose mark already sits in a circle.
 */
import { QuestionIcon } from 'phosphor-react-native/src/icons/Question'
import { createIcon } from './createIcon'

export const QuestionCircleBorder = createIcon(QuestionIcon)
