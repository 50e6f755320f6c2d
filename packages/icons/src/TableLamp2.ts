/*
 * Draws a shade over a rounded body; its curves narrow to a 40-unit foot.
 */
import { createDrawing } from './createDrawing'

export const TableLamp2 = createDrawing(
  'M96 32h64l24 72H72ZM128 104c-44 16-52 72-20 112h40c32-40 24-96-20-112ZM88 216h80',
)
