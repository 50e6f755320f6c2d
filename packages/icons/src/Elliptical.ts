/*
 * Draws a wheel whose pedal bar starts at its centre, 176,160.
 */
import { createDrawing } from './createDrawing'

export const Elliptical = createDrawing(
  'M32 216h192M212 160a36 36 0 1 1-72 0 36 36 0 0 1 72 0ZM176 160l-104 32M112 180L88 48M88 48h32',
)
