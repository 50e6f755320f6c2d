/*
 * Draws five uprights, each 48 units apart, joined by two rails.
 */
import { createDrawing } from './createDrawing'

export const Gate = createDrawing('M32 216V56M224 216V56M32 96h192M32 184h192M80 72v144M128 72v144M176 72v144')
