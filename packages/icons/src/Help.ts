/*
 * Builds Help from Phosphor's Lifebuoy; the question mark belongs to QuestionCircleBorder.
 */
import { LifebuoyIcon } from 'phosphor-react-native/src/icons/Lifebuoy'
import { createIcon } from './createIcon'

export const Help = createIcon(LifebuoyIcon)
