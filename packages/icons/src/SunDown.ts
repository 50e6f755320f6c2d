/*
 * Draws the same horizon and half sun as SunUp, but the arrow points down.
 */
import { createDrawing } from './createDrawing'

export const SunDown = createDrawing('M16 168h224M72 168a56 56 0 0 1 112 0M128 28v56M104 60l24 24 24-24M64 208h128')
