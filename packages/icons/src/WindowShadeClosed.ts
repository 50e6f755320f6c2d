/*
 * Draws a shade let down to y 184, with slat lines at 88 and 136 and a cord below.
 */
import { createDrawing } from './createDrawing'

export const WindowShadeClosed = createDrawing('M32 40h192M56 40v144h144V40M56 88h144M56 136h144M128 184v32')
