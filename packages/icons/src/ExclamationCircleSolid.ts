/*
 * Builds ExclamationCircleSolid from ExclamationCircle's WarningCircle glyph, with 'fill' added.
 */
import { WarningCircleIcon } from 'phosphor-react-native/src/icons/WarningCircle'
import { createIcon } from './createIcon'

export const ExclamationCircleSolid = createIcon(WarningCircleIcon, 'fill')
