/*
 * Draws a flared shade on a straight pole that meets its base at y 216.
 */
import { createDrawing } from './createDrawing'

export const TableLamp1 = createDrawing('M96 40h64l40 96H56ZM128 136v80M88 216h80')
