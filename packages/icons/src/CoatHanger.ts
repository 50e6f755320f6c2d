/*
 * Builds CoatHanger from Phosphor's glyph of that name, with no weight given.
 */
import { CoatHangerIcon } from 'phosphor-react-native/src/icons/CoatHanger'
import { createIcon } from './createIcon'

export const CoatHanger = createIcon(CoatHangerIcon)
