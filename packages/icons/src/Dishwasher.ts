/*
 * Draws a rounded cabinet with a top strip above two circles, both centred at 128,152.
 */
import { createDrawing } from './createDrawing'

export const Dishwasher = createDrawing(
  'M56 32h144a8 8 0 0 1 8 8v176a8 8 0 0 1-8 8h-144a8 8 0 0 1-8-8V40a8 8 0 0 1 8-8ZM48 80h160M80 56h32M168 152a40 40 0 1 1-80 0 40 40 0 0 1 80 0ZM136 152a8 8 0 1 1-16 0 8 8 0 0 1 16 0Z',
)
