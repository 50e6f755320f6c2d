/*
 * Builds Pencil from PencilSimple, a different Phosphor glyph from its plain Pencil.
 */
import { PencilSimpleIcon } from 'phosphor-react-native/src/icons/PencilSimple'
import { createIcon } from './createIcon'

export const Pencil = createIcon(PencilSimpleIcon)
