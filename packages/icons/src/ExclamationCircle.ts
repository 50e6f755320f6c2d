/*
 * Builds ExclamationCircle from WarningCircle, the glyph ExclamationCircleSolid requests as
 * 'fill'.
 */
import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle'
import { createIcon } from './createIcon'

export const ExclamationCircle = createIcon(WarningCircleIcon)
