/*
 * Draws a frame split at x 128, handles 28 units either side.
 */
import { createDrawing } from './createDrawing'

export const DoubleDoor = createDrawing('M24 216h208M48 216V40h160v176M128 40v176M100 128v8M156 128v8')
