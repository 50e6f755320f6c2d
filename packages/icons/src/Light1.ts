/*
 * Draws a dome on a cord; both meet at y 72.
 */
import { createDrawing } from './createDrawing'

export const Light1 = createDrawing('M128 24v48M72 128a56 56 0 0 1 112 0ZM128 168v32M72 160l-20 28M184 160l20 28')
