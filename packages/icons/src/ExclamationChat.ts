/*
 * Draws a chat bubble; the 0.1-long last stroke needs round caps to show as a dot.
 */
import { createDrawing } from './createDrawing'

export const ExclamationChat = createDrawing(
  'M128 32a96 96 0 0 0-82 146l-14 46 41-17a96 96 0 1 0 55-175ZM128 80v56M128 172h.1',
)
