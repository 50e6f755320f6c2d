/*
 * Builds CloseCircleSolid from XCircle; the 'fill' weight makes it solid.
 */
import { XCircleIcon } from 'phosphor-react-native/src/icons/XCircle'
import { createIcon } from './createIcon'

export const CloseCircleSolid = createIcon(XCircleIcon, 'fill')
