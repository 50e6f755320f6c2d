/*
 * Draws a lamp head bracketed to a right-hand wall, three rays leftward.
 */
import { createDrawing } from './createDrawing'

export const Light2 = createDrawing(
  'M216 56v144M216 128h-32M184 72v112l-56-32v-48ZM88 128H40M92 92L56 72M92 164l-36 20',
)
