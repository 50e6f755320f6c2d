/*
 * Uses Phosphor's Cylinder icon as the drawing for Tube.
 */
import { CylinderIcon } from 'phosphor-react-native/src/icons/Cylinder'
import { createIcon } from './createIcon'

export const Tube = createIcon(CylinderIcon)
