/*
 * Draws a rounded plate with two slots above a round-topped opening.
 */
import { createDrawing } from './createDrawing'

export const Outlet = createDrawing(
  'M56 40h144a16 16 0 0 1 16 16v144a16 16 0 0 1-16 16h-144a16 16 0 0 1-16-16V56a16 16 0 0 1 16-16ZM104 88v32M152 88v32M112 176v-8a16 16 0 0 1 32 0v8Z',
)
