/*
 * Builds TrashX from Phosphor's TrashSimple icon, with no weight passed.
 */
import { TrashSimpleIcon } from 'phosphor-react-native/src/icons/TrashSimple'
import { createIcon } from './createIcon'

export const TrashX = createIcon(TrashSimpleIcon)
