/*
 * Draws a window beside three controls stacked at x 192; the last two are dots.
 */
import { createDrawing } from './createDrawing'

export const Microwave = createDrawing(
  'M32 56h192a8 8 0 0 1 8 8v128a8 8 0 0 1-8 8h-192a8 8 0 0 1-8-8V64a8 8 0 0 1 8-8ZM56 88h96v80H56ZM192 92v4M192 128h.1M192 164h.1',
)
