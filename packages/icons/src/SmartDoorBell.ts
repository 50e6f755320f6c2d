/*
 * Draws a rounded upright body with a small circle above a larger one, both centred on x 128.
 */
import { createDrawing } from './createDrawing'

export const SmartDoorBell = createDrawing(
  'M92 24h72a24 24 0 0 1 24 24v160a24 24 0 0 1-24 24h-72a24 24 0 0 1-24-24V48a24 24 0 0 1 24-24ZM144 80a16 16 0 1 1-32 0 16 16 0 0 1 32 0ZM156 168a28 28 0 1 1-56 0 28 28 0 0 1 56 0Z',
)
