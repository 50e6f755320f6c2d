/*
 * Draws SunDown's horizon and half sun, with the arrowhead moved to the top.
 */
import { createDrawing } from './createDrawing'

export const SunUp = createDrawing('M16 168h224M72 168a56 56 0 0 1 112 0M128 84V28M104 52l24-24 24 24M64 208h128')
