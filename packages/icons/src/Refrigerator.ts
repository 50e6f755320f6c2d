/*
 * Draws a cabinet split at y 104, with one handle per door.
 */
import { createDrawing } from './createDrawing'

export const Refrigerator = createDrawing(
  'M76 24h104a12 12 0 0 1 12 12v184a12 12 0 0 1-12 12h-104a12 12 0 0 1-12-12V36a12 12 0 0 1 12-12ZM64 104h128M96 56v16M96 136v32',
)
