/*
 * Builds SecurityCamera from Phosphor's glyph of that name, with no weight given.
 */
import { SecurityCameraIcon } from 'phosphor-react-native/src/icons/SecurityCamera'
import { createIcon } from './createIcon'

export const SecurityCamera = createIcon(SecurityCameraIcon)
