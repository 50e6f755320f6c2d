/*
 * Draws a circle of radius 96 around (128, 128) with an upright rounded slot inside it.
 */
import { createDrawing } from './createDrawing'

export const TurnLock = createDrawing(
  'M224 128a96 96 0 1 1-192 0 96 96 0 0 1 192 0ZM112 96a16 16 0 0 1 32 0v64a16 16 0 0 1-32 0Z',
)
