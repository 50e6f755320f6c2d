/*
 * Draws a rounded board with three slanted stripes above its dividing line.
 */
import { createDrawing } from './createDrawing'

export const Clapperboard = createDrawing(
  'M40 56h176a8 8 0 0 1 8 8v136a8 8 0 0 1-8 8h-176a8 8 0 0 1-8-8V64a8 8 0 0 1 8-8ZM32 104h192M92 56l-24 48M148 56l-24 48M204 56l-24 48',
)
