/*
 * Uses Phosphor's SmileySad icon; the angry smiley belongs to VeryUnhappyFace.
 */
import { SmileySadIcon } from 'phosphor-react-native/src/icons/SmileySad'
import { createIcon } from './createIcon'

export const UnhappyFace = createIcon(SmileySadIcon)
