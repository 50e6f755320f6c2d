/*
 * Draws a garage whose door panel stops at y 152, above the ground at 216.
 */
import { createDrawing } from './createDrawing'

export const GarageDoorOpen = createDrawing('M24 104l104-64 104 64M40 96v120M216 96v120M72 216V120h112v96M72 152h112')
