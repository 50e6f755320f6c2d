/*
 * Draws toast whose open bottom meets the body's top edge at y 104.
 */
import { createDrawing } from './createDrawing'

export const Toaster = createDrawing(
  'M32 208v-64a40 40 0 0 1 40-40h112a40 40 0 0 1 40 40v64ZM80 104V72a24 24 0 0 1 24-24h48a24 24 0 0 1 24 24v32M184 144v24',
)
