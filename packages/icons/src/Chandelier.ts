/*
 * Draws a central stem with two curved arms and candle ticks.
 */
import { createDrawing } from './createDrawing'

export const Chandelier = createDrawing(
  'M128 24v152M48 104v8a64 64 0 0 0 64 64h32a64 64 0 0 0 64-64v-8M28 104h40M188 104h40M48 68v4M208 68v4M108 216h40M128 176v40',
)
