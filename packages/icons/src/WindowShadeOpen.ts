/*
 * Draws a frame down to y 216 with the shade drawn up to y 88 and its cord hanging to 120.
 */
import { createDrawing } from './createDrawing'

export const WindowShadeOpen = createDrawing('M32 40h192M56 40v176h144V40M56 88h144M128 88v32')
