/*
 * Draws a frame cut into four panes, on a sill at y 208 that is wider than the frame.
 */
import { createDrawing } from './createDrawing'

export const Window = createDrawing('M56 32h144v176H56ZM128 32v176M56 120h144M32 208h192')
