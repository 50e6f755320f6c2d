/*
 * Draws nested gables above two horizontal lines, all mirrored about x 128.
 */
import { createDrawing } from './createDrawing'

export const Roof = createDrawing('M24 128L128 40L232 128M128 72L64 126M128 72L192 126M72 152H184M72 184H184')
