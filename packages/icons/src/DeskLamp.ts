/*
 * Draws a jointed lamp; radius 51 just spans the shade's 72-by-72 diagonal as a half circle.
 */
import { createDrawing } from './createDrawing'

export const DeskLamp = createDrawing('M48 216h112M104 216l-40-80 68-64M116 48l72 72a51 51 0 0 1-72-72Z')
