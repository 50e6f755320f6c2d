/*
 * Draws a bowl hanging under a ceiling line, three rays below.
 */
import { createDrawing } from './createDrawing'

export const CeilingLighting = createDrawing(
  'M40 40h176M72 40a56 56 0 0 0 112 0M128 136v32M68 120l-20 28M188 120l20 28',
)
