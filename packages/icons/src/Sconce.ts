/*
 * Draws a wall plate whose curved arm rises to the shade's bottom edge.
 */
import { createDrawing } from './createDrawing'

export const Sconce = createDrawing('M40 96v112M40 168h56a32 32 0 0 0 32-32V120M96 40h64l32 80H64Z')
